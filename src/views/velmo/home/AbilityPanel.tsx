import { Image, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { sizedStyles } from '@/components/sizedStyles';
import { colors, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { useAppSelector } from '@/store';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { GAME_ABILITIES } from '@/views/velmo/tables/abilities';
import { BAND_HEIGHT, bandStylesFor } from './bandStyles';

/** The abilities of the character, each as a whole and in its parts: trained, and from items. */
export function AbilityPanel({ open }: { open: () => void }) {
  const metrics = useGameMetrics();
  const styles = stylesFor(metrics);
  const bandStyles = bandStylesFor(metrics);
  const { t } = useTranslation();
  const ability = useAppSelector((state) => state.userVelmoReducer.userPellgrove.ability);
  const free = useAppSelector((state) => state.userVelmoReducer.userPellgrove.exp?.free ?? 0);
  const isLocked = free <= 0;
  return (
    <View style={styles.abilities}>
      <View>
        {GAME_ABILITIES.map(({ id, title, imageUrl, name, secondName, bgColor }) => {
          const total = ability?.[name] ?? 0;
          const bonus = ability?.[secondName] ?? 0;
          return (
            <View key={id} style={bandStyles.band}>
              <View style={bandStyles.leading}>
                <Image source={imageUrl} style={styles.abilityIcon} />
                <AppText numberOfLines={1} maxFontSizeMultiplier={1} style={styles.label}>
                  {title}
                </AppText>
              </View>
              <View style={[bandStyles.bar, styles.figure]}>
                <AppText size="small" maxFontSizeMultiplier={1} style={{ color: bgColor }}>
                  <AppText size="small" weight="strong" style={{ color: bgColor }}>
                    {total}
                  </AppText>
                  {` (${total - bonus}+${bonus})`}
                </AppText>
              </View>
            </View>
          );
        })}
      </View>
      <PressArea
        accessibilityLabel={t('spoken.raiseAbilities')}
        disabled={isLocked}
        onPress={open}
        style={[styles.plusRing, isLocked && styles.plusRingDisabled]}
      >
        <View style={[styles.plusFace, isLocked && styles.plusFaceDisabled]}>
          <AppText maxFontSizeMultiplier={1} style={[styles.plus, isLocked && styles.plusDisabled]}>
            +
          </AppText>
        </View>
      </PressArea>
    </View>
  );
}

const FACE = 36;

const stylesFor = sizedStyles(({ width }: GameMetrics) => ({
  abilities: { height: 3 * BAND_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  abilityIcon: { width: 35, height: 35 },
  label: {
    width: width / 9,
    paddingStart: spacing.hair,
    fontSize: 15,
    color: colors.quiet,
  },
  figure: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 30,
    borderRadius: radius.full,
    backgroundColor: colors.raised,
  },
  plusRing: {
    position: 'absolute',
    end: 12,
    padding: 5,
    borderRadius: radius.card,
    backgroundColor: colors.raised,
  },
  plusRingDisabled: { backgroundColor: colors.clear },
  plusFace: {
    width: FACE,
    height: FACE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 12,
    borderColor: colors.action,
    backgroundColor: colors.card,
  },
  plusFaceDisabled: { borderColor: colors.disabled, backgroundColor: colors.disabled },
  plus: { fontSize: 30, lineHeight: 34, color: colors.action },
  plusDisabled: { color: colors.onDisabled },
}));
