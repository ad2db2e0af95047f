import { getCountryCallingCode, isSupportedCountry } from 'libphonenumber-js/max';
import { Image, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { countryTable } from '@/components/countries/countryTable';
import { CountryPicker } from '@/components/countryPicker/CountryPicker';
import { TextField } from '@/components/TextField';
import { colors, controlSize, radius, spacing } from '@/config/theme';

/** Made once: each `localeCompare` makes another one, which takes a phone about a millisecond. */
const { compare } = new Intl.Collator('en');

/** In the order of their names. Countries have a calling code, some of the territories in the table don't. */
const countries = countryTable
  .flatMap(({ code, value, img }) => {
    if (!isSupportedCountry(code)) return [];
    const callingCode = `+${getCountryCallingCode(code)}`;
    const label = `${value} (${callingCode})`;
    return [{ rowKey: code, label, callingCode, flagImage: img }];
  })
  .sort((one, other) => compare(one.label, other.label));

interface PhoneInputProps {
  /** As it was typed. */
  number: string;
  onChangeNumber: (number: string) => void;
  /** A country's two capital letters. */
  country: string;
  onChangeCountry: (country: string) => void;
}

/** A phone number, after the country whose calling code stands before it. */
export function PhoneInput({ number, onChangeNumber, country, onChangeCountry }: PhoneInputProps) {
  const chosen = countries.find(({ rowKey }) => rowKey === country);
  return (
    <View style={styles.row}>
      <CountryPicker
        data={countries}
        filter
        cancel
        showFlag
        onChange={({ rowKey }) => onChangeCountry(rowKey)}
      >
        <View accessibilityLabel={chosen?.label} testID="phoneCountry" style={styles.country}>
          {chosen?.flagImage && <Image source={chosen.flagImage} style={styles.flag} />}
          <AppText>{chosen?.callingCode}</AppText>
        </View>
      </CountryPicker>
      <TextField
        value={number}
        onChangeText={onChangeNumber}
        accessibilityLabel="Phone number"
        autoFocus
        autoComplete="tel"
        keyboardType="phone-pad"
        textContentType="telephoneNumber"
        testID="phoneNumber"
        style={styles.number}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.small, marginHorizontal: spacing.side },
  country: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.small,
    width: 100,
    minHeight: controlSize.input,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radius.control,
    backgroundColor: colors.raised,
  },
  flag: { width: 28, height: 20, resizeMode: 'contain' },
  number: { flex: 1 },
});
