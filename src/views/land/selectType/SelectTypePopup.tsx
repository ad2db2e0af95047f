import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LAND_TYPES } from '@/api/contract/landRecords';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { CheckRow } from '@/components/CheckRow';
import { LAND_NOTICES } from '@/config/landMapConstants';
import { spacing } from '@/config/theme';
import { useAppDispatch } from '@/store';
import { landMapActions } from '@/store/slices/orbisfeld';
import { TypePanel } from './TypePanel';
import { CONFIRM } from './words';

/** The user has to choose one of two types of land. */
export function SelectTypePopup() {
  const dispatch = useAppDispatch();
  const [selectType, setSelectType] = useState<(typeof LAND_TYPES)[number]>(LAND_TYPES[0]);

  const choose = () => {
    const data = { label: LAND_NOTICES[selectType], selectType };
    dispatch(landMapActions.removePopup({ names: ['selectTypePopup'] }));
    dispatch(landMapActions.addPopup({ names: ['selectTypeConfirmPopup'], data }));
  };
  return (
    <TypePanel
      text=", choose once how you want to take part in Orbisfeld."
      maxHeight={340}
      buttons={
        <View style={styles.buttons}>
          <AppButton title={CONFIRM} type={BUTTON_TYPE.submit} size="page" onPress={choose} />
        </View>
      }
    >
      {LAND_TYPES.map((type) => (
        <CheckRow
          key={type}
          isRadio
          checked={type === selectType}
          onChange={() => setSelectType(type)}
          label={LAND_NOTICES[type]}
        />
      ))}
    </TypePanel>
  );
}

const styles = StyleSheet.create({
  buttons: { marginHorizontal: spacing.side, marginVertical: 20 },
});
