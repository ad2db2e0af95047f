import type { SettingsRow } from '@/database/userSchemas';
import { actionBuilders, createReducer } from '../actionBuilders';

/** The user's settings, as stored in the database. No screen reads the field that is left out. */
export type SettingsRecord = Omit<SettingsRow, 'biomestrics'>;

interface SystemState {
  /** The last settings that were set, which may lack some fields. */
  settings: Partial<SettingsRecord>;
  showAnt: boolean;
}

const initialState: SystemState = {
  settings: { id: 1, attendance: false, witness: false, dollar: false, decimalBool: 6, ant: 0 },
  showAnt: false,
};

const { data, set } = actionBuilders<SystemState>();

export const systemActions = {
  systemSettingAction: data(
    'SYSTEM_SETTING_ACTION',
    (state, { id, attendance, witness, dollar, decimalBool, ant }: Partial<SettingsRecord>) => ({
      ...state,
      settings: { id, attendance, witness, dollar, decimalBool, ant },
    }),
  ),
  systemShowAntAction: data('SYSTEM_SHOW_ANT_ACTION', set('showAnt')),
};

export const systemReducer = createReducer(initialState, systemActions);
