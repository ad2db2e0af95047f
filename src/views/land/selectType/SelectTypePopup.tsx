import { useState } from 'react';
import { LAND_TYPES } from '@/api/contract/landRecords';
import { CheckRow } from '@/components/CheckRow';
import { LAND_NOTICES } from '@/config/landMapConstants';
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
      text=", choose your first land on Orbisfeld. You can do this only once."
      buttons={{ confirm: { text: CONFIRM, onPress: choose } }}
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
