/*
 * Draws two boxes for the keys and a row with the invitation ID. The boxes act through the keys
 * object, which the caller gets from useOwnKeys, while the user comes from the store. Whether the
 * private key is on the phone decides if its box copies or imports. A note appears between the two
 * rows when areKeysLocked says so for this user.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { copyIcon } from '@/components/commonIcons';
import { PressArea } from '@/components/PressArea';
import { colors, controlSize, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { areKeysLocked } from '@/rules/lockedKeys';
import addFile from '@/static/images/profile/add-file.png';
import darkCopyIcon from '@/static/images/profile/copy-dark.png';
import { useAppSelector } from '@/store';
import { LockedKeysNote } from './LockedKeysNote';
import type { useOwnKeys } from './useOwnKeys';

/** The user's keys, and the ID that others type to be invited by this user. */
export function KeyBoxes({ keys }: { keys: ReturnType<typeof useOwnKeys> }) {
  const { t } = useTranslation();
  const user = useAppSelector(({ account }) => account);
  // Without a user the ID is an empty text, which disables its copy button and gives it the
  // disabled colour.
  const { userId = '' } = user;
  // hasPrivateKey has three states. While it is undefined the answer isn't known yet, so the box
  // shows the copy picture but is disabled. Only a definite false offers the import: a plain "not"
  // would offer it too early.
  const isLost = keys.hasPrivateKey === false;
  return (
    <>
      <View style={styles.row}>
        <KeyBox
          label={t('Public_Key')}
          action={t('Copy')}
          icon={copyIcon}
          onPress={keys.copyPublicKey}
        />
        <KeyBox
          label={t('Private_Key')}
          action={isLost ? t('Import') : t('Copy')}
          icon={isLost ? addFile : copyIcon}
          disabled={keys.hasPrivateKey === undefined}
          onPress={isLost ? keys.importCertificate : keys.copyPrivateKey}
        />
      </View>
      {areKeysLocked(user) && <LockedKeysNote />}
      <View style={styles.row}>
        <AppText size="small" tone="quiet">
          Invitation ID
        </AppText>
        <View style={styles.value}>
          <AppText size="body" numberOfLines={1}>
            {userId}
          </AppText>
        </View>
        <PressArea
          accessibilityLabel={`${t('Copy')}: Invitation ID`}
          disabled={!userId}
          onPress={keys.copyShownValue}
          style={[styles.copy, !userId && styles.disabled]}
        >
          <Image source={darkCopyIcon} style={styles.darkIcon} />
        </PressArea>
      </View>
    </>
  );
}

interface KeyBoxProps {
  label: string;
  /** What a press does, for those who can't see the picture. */
  action: string;
  icon: ImageSourcePropType;
  /**
   * The box of the public key leaves this out.
   */
  disabled?: boolean;
  onPress: () => void;
}

/**
 * The picture alone tells sighted users what a press does, so the spoken name joins action and
 * label, as in "Import: Private key". The tests find the boxes by this name. The label grows to at
 * most 1.2 times its size, as two boxes have to fit side by side.
 */
const KeyBox = ({ label, action, icon, disabled, onPress }: KeyBoxProps) => (
  <PressArea
    accessibilityLabel={`${action}: ${label}`}
    disabled={disabled}
    onPress={onPress}
    style={styles.box}
  >
    <AppText size="small" maxFontSizeMultiplier={1.2} style={styles.label}>
      {label}
    </AppText>
    <Image source={icon} style={styles.icon} />
  </PressArea>
);

/**
 * With flex 1 the two key boxes get equal widths, and in the other row the ID takes what its label
 * and button leave. The "disabled" style only replaces the background, so it has to come after
 * "copy" in the list.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.medium },
  box: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: spacing.small,
    paddingHorizontal: spacing.block,
    borderRadius: radius.control,
    backgroundColor: colors.card,
  },
  label: { flexShrink: 1 },
  icon: { width: 18, height: 18 },
  value: {
    flex: 1,
    justifyContent: 'center',
    minHeight: controlSize.touch,
    paddingHorizontal: spacing.block,
    borderRadius: radius.control,
    backgroundColor: colors.raised,
  },
  copy: { borderRadius: radius.control, backgroundColor: colors.action },
  disabled: { backgroundColor: colors.disabled },
  darkIcon: { width: 20, height: 20 },
});
