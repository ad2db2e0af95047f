export { SCHEMA_NAMES_DEFAULT, SCHEMA_NAMES_NON_KYC } from '@/config/schemaNames';
export * from './gameSchemas';
export { type HistorySchema, nextHistoryId, replaceHistory, storeHistory } from './history';
export { type NoticeSchema, noticeRepository } from './noticeRepository';
export { realmConfig } from './realmConfig';
export * from './realmStore';
export type { NewSchemaRow, SchemaName, SchemaRow } from './schemas';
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
} from './userSchemas';
export { emptyTables, moveUserTables, updateRecord } from './userTables';
export { type UserSchemaNames, useSchemaNames } from './useSchemaNames';
