import { Image, Pressable, type ScaledSize, useWindowDimensions, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { controlSize, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { useAppSelector } from '@/store';
import { kycActionImages } from '../kycActionImages';
import { KycScaleIn } from '../styles/kycAnimations';
import { kycTextStyles } from '../styles/kycTextStyles';
import { ONE_SIDE_ONLY_COUNTRIES } from './oneSideOnlyCountries';

export type Sides = 1 | 2;

interface SideChoiceProps {
  sides?: Sides;
  /** Undefined when the user takes the choice back. */
  onChoose: (sides?: Sides) => void;
}

const OPTIONS = [
  { sides: 1, label: 'choose1side' },
  { sides: 2, label: 'choose2side' },
] as const;

export function SideChoice({ sides: chosen, onChoose }: SideChoiceProps) {
  const { t } = useTranslation();
  const styles = stylesFor(useWindowDimensions());
  const nationality = useAppSelector(({ account }) => account.nationality) ?? '';
  const options = ONE_SIDE_ONLY_COUNTRIES.includes(nationality) ? OPTIONS.slice(0, 1) : OPTIONS;
  return (
    <>
      <AppText style={kycTextStyles.h2}>{t('step3')}</AppText>
      <AppText style={kycTextStyles.h2}>{t('titleChooseSide')}</AppText>
      <AppText style={[kycTextStyles.styleText, styles.centred]}>{t('contentChooseSide')}</AppText>
      <View accessibilityRole="radiogroup" style={styles.options}>
        {options.map(({ sides, label }) => {
          const isChosen = sides === chosen;
          return (
            <KycScaleIn key={sides} active={isChosen}>
              <Pressable
                accessibilityRole="radio"
                aria-checked={isChosen}
                onPress={() => onChoose(isChosen ? undefined : sides)}
                style={styles.option}
              >
                <Image
                  source={isChosen ? kycActionImages.iconCheck : kycActionImages.iconUnCheck}
                  style={styles.check}
                />
                <AppText
                  style={[
                    kycTextStyles.styleText,
                    isChosen ? kycTextStyles.primaryColor : kycTextStyles.blackColor,
                    styles.label,
                  ]}
                >
                  {t(label)}
                </AppText>
              </Pressable>
            </KycScaleIn>
          );
        })}
      </View>
      <AppText size="small" tone="coin" style={styles.centred}>
        {t('warning_KYC')}
      </AppText>
    </>
  );
}

const stylesFor = sizedStyles(({ width }: ScaledSize) => ({
  centred: { textAlign: 'center' },
  // The chosen option is drawn larger.
  options: {
    width: width / 1.5,
    gap: spacing.block,
    marginVertical: spacing.medium,
  },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.small,
    minHeight: controlSize.touch,
  },
  check: { width: width / 20, height: width / 20 },
  label: { flexShrink: 1 },
}));
