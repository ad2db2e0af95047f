/*
 * Puts a country picker and a gender choice on one small profile form. The country table is turned
 * into picker rows once, when the module loads, and the picker gets them together with its filter,
 * cancel and flag options. Only the gender is state of the form.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { countryTable } from '@/components/countries/countryTable';
import { CountryPicker } from '@/components/countryPicker/CountryPicker';
import { ScreenBackground } from '@/components/ScreenBackground';
import nameIcon from '@/static/images/icon/name.png';
import { FormTitleRow } from '@/views/registration/formPieces/FormTitleRow';
import { RadioGroup, type RadioOption } from '@/views/registration/formPieces/RadioGroup';
import { Providers } from './Providers';

/**
 * The local name is added only where it differs: `Austria` with `Österreich` gives `Austria
 * (Österreich)`, while two equal names give just one.
 */
const countries = countryTable.map(({ code, value, localValue, img }) => ({
  rowKey: code,
  label: value,
  rowText: value === localValue ? value : `${value} (${localValue})`,
  flagImage: img,
}));

/**
 * The same object is both an option and the first selection, so they match by reference as well as
 * by id.
 */
const FEMALE: RadioOption = { id: 0, text: 'Female' };
const GENDERS = [FEMALE, { id: 1, text: 'Male' }];

function ProfileForm() {
  const [gender, setGender] = useState(FEMALE);
  return (
    <View style={styles.form}>
      <ScreenBackground />
      <View style={styles.title}>
        <FormTitleRow icon={nameIcon} title="Your profile" />
      </View>
      <CountryPicker data={countries} filter cancel showFlag />
      <RadioGroup options={GENDERS} selectedOption={gender} onSelect={setGender} />
    </View>
  );
}

export default function Countries() {
  return <Providers page={ProfileForm} />;
}

const styles = StyleSheet.create({
  form: { flex: 1, gap: 14, padding: 18 },
  title: { height: 35 },
});
