/*
 * Lays out the app's shared components on one scrolling sheet, in their different states, to be
 * looked at or compared. Headers come first, then texts, buttons, fields, the identity buttons
 * with their animations, and a mixed rest. Text samples and icons are generated from the theme
 * tables and the icon module, so a new size, weight or icon appears without a change here.
 * Handlers do nothing, and only the input fields keep state.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { BackHeader } from '@/components/BackHeader';
import { BalanceText } from '@/components/BalanceText';
import * as commonIcons from '@/components/commonIcons';
import { profileFormStyles as form } from '@/components/commonStyles';
import { FormButtons } from '@/components/FormButtons';
import { EMPTY_FIELD, type InputFieldState } from '@/components/fieldState';
import { HeaderImage } from '@/components/HeaderImage';
import { IconTextInput } from '@/components/IconTextInput';
import { PressArea } from '@/components/PressArea';
import { ScreenBackground } from '@/components/ScreenBackground';
import { ScreenHeader } from '@/components/ScreenHeader/ScreenHeader';
import { TitleBlock } from '@/components/TitleBlock';
import { colors, fontSize, fontWeight, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import logo from '@/static/images/logo.png';
import { KycSmallButton } from '@/views/kyc/components/KycButtons';
import { KycFadeIn, KycSlideIn } from '@/views/kyc/styles/kycAnimations';
import { Providers } from './Providers';

/**
 * Lets buttons and fields be drawn as in use while a press changes nothing on the sheet.
 */
const noop = () => {};

/**
 * The name is a caption for whoever looks at the sheet and is not translated, unlike most texts
 * inside the blocks.
 */
function Block({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.block}>
      <AppText caption>{name}</AppText>
      {children}
    </View>
  );
}

/**
 * Shared by buttons, radio marks, animated buttons and icons, so a change of its style moves all
 * of these.
 */
const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

/**
 * `Object.keys` is typed as plain strings, which the `size` and `weight` props would not accept.
 * The cast is right as long as a table has no keys beyond its type. For `{ small: 12, big: 20 }`
 * it gives `small` and `big`, in that order.
 */
const keysOf = <T extends object>(table: T) => Object.keys(table) as (keyof T)[];

function Field({ start, ...input }: { start: Partial<InputFieldState>; placeholder: string }) {
  const [state, setState] = useState({ ...EMPTY_FIELD, ...start });
  // Typing replaces the value alone. The sample that starts with the error `x` therefore keeps it
  // whatever is typed, and the valid one stays valid, because nothing here checks the input.
  return (
    <IconTextInput
      {...input}
      value={state}
      onChangeText={(value) => setState({ ...state, value })}
      onEndEditing={noop}
    />
  );
}

function Sheet() {
  // `ScreenHeader` expects the props of a screen, so an object with the navigation is built for
  // it. The hook throws outside a navigation container, so the sheet has to be rendered beneath
  // one.
  const props = { navigation: useNavigation() };
  const { t } = useTranslation();
  // Every size is combined with every weight: three sizes and four weights would make twelve
  // samples. The sample text mixes letters, digits and the currency signs, which shows whether the
  // font has them all. In the row of genders only the first gets the inner mark, so the chosen and
  // the open state stand side by side.
  return (
    <View style={styles.whole}>
      <ScreenBackground />
      <ScrollView>
        <ScreenHeader props={props} nonekova="WhitePaper" />
        <ScreenHeader props={props} menu nonekova=" " />
        <ScreenHeader props={props} none nonekova={t('invitation-reward-header')} />
        <BackHeader title={t('Email')} handelBack={noop} />
        <BackHeader title={t('changePassword')} handelBack={noop} />
        <BackHeader title={t('Profile')} />

        <Block name="Texts">
          {keysOf(fontSize).map((size) => (
            <AppText key={size} size={size}>
              {keysOf(fontWeight).map((weight) => (
                <AppText key={weight} weight={weight}>{`${t('Assets')} 1,234.5 ϟ ȡ ₰ `}</AppText>
              ))}
            </AppText>
          ))}
          <AppText tone="quiet">{t('registersLine3')}</AppText>
        </Block>

        <Block name="Buttons">
          <AppButton title={t('Login')} size="page" type={BUTTON_TYPE.submit} onPress={noop} />
          <AppButton
            title={t('New_Account')}
            size="page"
            type={BUTTON_TYPE.cancel}
            onPress={noop}
          />
          <AppButton title={t('Confirm')} size="page" type={BUTTON_TYPE.disabled} />
        </Block>
        <Row>
          <AppButton title={t('Cancel')} type={BUTTON_TYPE.cancel} onPress={noop} lowerCase />
          <AppButton title={t('Update_Information')} type={BUTTON_TYPE.submit} onPress={noop} />
        </Row>
        <FormButtons
          leave={{ title: t('Back'), onPress: noop }}
          submit={{ title: t('Next'), onPress: noop, ready: true, busy: false }}
        />

        <Block name="Fields">
          <Field placeholder={t('Enter_email')} start={{}} />
          <Field placeholder={t('Enter_email')} start={{ value: 'alice', error: 'x' }} />
          <Field placeholder={t('Enter_email')} start={{ value: 'a@b.co', isValid: true }} />
          <View style={form.viewSectionInput}>
            <AppText style={form.textLabel}>{t('ID')}</AppText>
            <AppText style={form.colorRed}>{' *'}</AppText>
          </View>
          <View style={form.viewContainerInput}>
            <AppText style={[form.styleInput, styles.typed]}>alice</AppText>
            <PressArea style={[form.btnCheck, styles.check]}>
              <AppText tone="onAction">{t('Check')}</AppText>
            </PressArea>
          </View>
          <Row>
            {[t('Male'), t('Female')].map((gender, index) => (
              <View key={gender} style={form.touchStyleMaleAndFemale}>
                <View style={form.viewBorderChecked}>
                  {index === 0 && <View style={form.viewBackgroundChecked} />}
                </View>
                <AppText style={form.textLabel}>{` ${gender}  `}</AppText>
              </View>
            ))}
          </Row>
        </Block>

        <Block name="Identity verification">
          <Row>
            <KycFadeIn>
              <KycSmallButton onPress={noop} />
            </KycFadeIn>
            <KycSlideIn>
              <KycSmallButton onPress={noop} />
            </KycSlideIn>
          </Row>
        </Block>

        <Block name="The rest">
          <HeaderImage image={logo} />
          <TitleBlock textShow email="alice@velmora.example" t={t} />
          <View style={styles.balance}>
            <BalanceText balanceColor={colors.coin} />
          </View>
          <Row>
            {Object.entries(commonIcons).map(([name, source]) => (
              <Image key={name} source={source} style={styles.icon} resizeMode="contain" />
            ))}
          </Row>
        </Block>
      </ScrollView>
    </View>
  );
}

/**
 * Passes the component and not an element, so the hooks in `Sheet` run below `Providers` and can
 * use the contexts above them.
 */
export default function Pieces() {
  return <Providers page={Sheet} />;
}

/**
 * `typed` and `check` stand last in their style arrays and so win over the shared form styles
 * where both set the same property. `icon` gives all images one box of 24 by 24, in which
 * `contain` keeps their proportions.
 */
const styles = StyleSheet.create({
  whole: { flex: 1 },
  block: {
    gap: spacing.block,
    margin: spacing.side,
    padding: spacing.block,
    borderRadius: radius.card,
    backgroundColor: colors.card,
  },
  row: { flexDirection: 'row', marginBottom: spacing.block },
  typed: { paddingVertical: spacing.block },
  check: { backgroundColor: colors.action },
  balance: { flexDirection: 'row' },
  icon: { width: 24, height: 24 },
});
