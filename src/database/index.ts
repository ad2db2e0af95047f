export { SCHEMA_NAMES_DEFAULT, SCHEMA_NAMES_NON_KYC } from '@/config/schemaNames';
export * from './gameSchemas';
export { type HistorySchema, nextHistoryId, storeHistory } from './history';
export { type NoticeSchema, noticeRepository } from './noticeRepository';
export type {
  AllCoinBalanceRow,
  CoinHistoryRow,
  DailyRewardDayRow,
  JsonBlobRow,
  LandCouponRow,
  LandTileRow,
  MyLandRow,
  NoticeRow,
  SettingsRow,
  TokenHistoryRow,
  TrelpingRecord,
} from './objectTypes';
export { realmConfig } from './realmConfig';
export * from './realmStore';
export type { NewSchemaRow, SchemaName, SchemaRow } from './schemas';
export { emptyTables, moveUserTables, updateRecord } from './userTables';
export { type UserSchemaNames, useSchemaNames } from './useSchemaNames';
