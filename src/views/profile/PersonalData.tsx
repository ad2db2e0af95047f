/*
 * Lists what the store knows about the user, one row for each value, and leaves out the rows whose
 * value is empty. The plain values go through one table of icon, label and text. The name has a
 * component of its own, because a press switches between two ways to write it. Row places label
 * and value side by side, or one above the other when the text is large.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { countryTable } from '@/components/countries/countryTable';
import { PressArea } from '@/components/PressArea';
import { useLargeText } from '@/components/useLargeText';
import { colors, fontWeight, radius, spacing } from '@/config/theme';
import { dateText } from '@/helpers/time/times';
import { useTranslation } from '@/locales/useTranslation';
import birthdayIcon from '@/static/images/profile/birthday.png';
import genderIcon from '@/static/images/profile/gender.png';
import idIcon from '@/static/images/profile/id.png';
import nameIcon from '@/static/images/profile/name.png';
import orderIcon from '@/static/images/profile/name-order.png';
import nationalityIcon from '@/static/images/profile/nationality.png';
import registeredIcon from '@/static/images/profile/registered.png';
import { useAppSelector } from '@/store';
import { nameDisplay } from './nameDisplay';

/**
 * Gives the country's name, followed by its local name if that differs. A code that isn't in the
 * table is shown as it is. Without a code the result is normally an empty text, which hides the
 * row.
 */
function nationalityText(code = ''): string {
  const country = countryTable.find((row) => row.code === code);
  if (!country) return code;
  const { value, localValue } = country;
  return value === localValue ? value : `${value} / ${localValue}`;
}

/** Who the user is, as far as the identity verification knows it: at first, that is little. */
export function PersonalData() {
  const { t } = useTranslation();
  const user = useAppSelector(({ account }) => account);
  // The comparison with undefined is needed because 0 is a known gender. An unknown one gives
  // false, and so no row.
  const gender = user.gender !== undefined && (user.gender === 1 ? t('Male') : t('Female'));
  // A row is drawn only if its third entry is truthy. The label also serves as the React key, so
  // the labels must differ from each other. The birthday is shown as the text it is, without a
  // conversion that could move it by a day, whereas "created" is a moment in time and becomes a
  // date through dateText.
  const rows = [
    [idIcon, t('ID'), user.userId],
    [nationalityIcon, t('Nationality'), nationalityText(user.nationality)],
    [genderIcon, t('Gender'), gender],
    [birthdayIcon, t('Date_Of_Birth'), user.birthday],
    [registeredIcon, t('profile.registered'), user.created && dateText(user.created)],
  ] as const;
  return (
    <View style={styles.card}>
      {user.name && (
        <Row icon={nameIcon} label={t('Name')}>
          <Name />
        </Row>
      )}
      {rows.map(
        ([icon, label, value]) =>
          value && (
            <Row key={label} icon={icon} label={`${label.trim()} :`}>
              <AppText size="small" style={styles.value}>
                {value}
              </AppText>
            </Row>
          ),
      )}
    </View>
  );
}

interface RowProps {
  icon: ImageSourcePropType;
  label: string;
  children: ReactNode;
}

function Row({ icon, label, children }: RowProps) {
  // For large text the label stands above the value, since both would hardly fit on a line. The
  // styles for a shared line are then left out: React Native ignores a false in a list of styles.
  const isStacked = useLargeText();
  return (
    <View style={[styles.row, isStacked && styles.apart]}>
      <Image source={icon} style={styles.icon} />
      <View style={[styles.words, !isStacked && styles.inRow]}>
        <AppText size="small" tone="quiet" style={!isStacked && styles.label}>
          {label}
        </AppText>
        {children}
      </View>
    </View>
  );
}

/** The name in Latin letters. A press shows it as it is written in the user's own country. */
function Name() {
  const { t } = useTranslation();
  const user = useAppSelector(({ account }) => account);
  const [isLocal, setIsLocal] = useState(false);
  const isFocused = useIsFocused();
  // Leaving the screen brings back the Latin name for the next visit. React allows a component to
  // set its own state while it renders, and starts the render again at once. The check of isLocal
  // is what ends this: after the change it is false, and the line does nothing.
  if (!isFocused && isLocal) setIsLocal(false);
  // Both texts come from one call, so the name and the country beside it switch together.
  const { name, country } = nameDisplay(user, isLocal);
  return (
    <PressArea
      accessibilityLabel={`${name}, ${country}`}
      accessibilityHint={t('Name')}
      onPress={() => setIsLocal(!isLocal)}
      style={styles.name}
    >
      <AppText size="small" style={styles.nameText}>
        {name}
      </AppText>
      <Image source={orderIcon} style={styles.order} />
      <AppText size="tiny" tone="quiet">
        {country}
      </AppText>
    </PressArea>
  );
}

/**
 * The label is at least 92 wide, so that the values after short labels begin at the same place. It
 * doesn't shrink, but stops at 60% of the line, and the value wraps in what remains. The name has
 * the same minimum height of 27 as a row.
 */
const styles = StyleSheet.create({
  card: {
    paddingVertical: spacing.small,
    paddingHorizontal: spacing.block,
    borderRadius: radius.card,
    backgroundColor: colors.card,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.medium,
    minHeight: 27,
    paddingVertical: 2,
  },
  apart: { paddingVertical: 5 },
  icon: { width: 17, height: 17 },
  words: { flex: 1 },
  inRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.medium },
  // Longer in some languages: a word must not break.
  label: { flexShrink: 0, minWidth: 92, maxWidth: '60%' },
  value: { flexShrink: 1, fontWeight: fontWeight.strong },
  name: {
    flexShrink: 1,
    flexDirection: 'row',
    justifyContent: 'flex-start',
    gap: spacing.small,
    minHeight: 27,
  },
  nameText: { flexShrink: 1, fontWeight: fontWeight.strong },
  order: { width: 14, height: 14 },
});
