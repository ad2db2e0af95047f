/**
 * The names of the tables in the phone's database. Users without identity verification have tables
 * of their own; only the user record and the rewards by day are the same for all.
 */

const schemaNames = <Suffix extends string>(suffix: Suffix) =>
  ({
    USER_SCHEMA: 'USER_SCHEMA',
    DAYBYDAY_SCHEMA: 'DAYBYDAY_SCHEMA',
    USER_UPDATE: `USER_UPDATE${suffix}`,
    SETTING_SCHEMA: `SETTING_SCHEMA${suffix}`,
    ATTENDANCE_SCHEMA: `ATTENDANCE_SCHEMA${suffix}`,
    INVITED_LIST_SCHEMA: `INVITED_LIST_SCHEMA${suffix}`,
    KOVA_SCHEMA: `KOVA_SCHEMA${suffix}`,
    CLASS_SCHEMA: `CLASS_SCHEMA${suffix}`,
    NOTICE_SCHEMA: `NOTICE_SCHEMA${suffix}`,
    ALLCOIN_SCHEMA: `ALLCOIN_SCHEMA${suffix}`,
    TRELPING_SCHEMA: `TRELPING_SCHEMA${suffix}`,
    TRELPING_SCHEMA_NEW: `TRELPING_SCHEMA_NEW${suffix}`,

    AKOVA_SCHEMA: `AKOVA_SCHEMA${suffix}`,
    BKOVA_SCHEMA: `BKOVA_SCHEMA${suffix}`,
    CKOVA_SCHEMA: `CKOVA_SCHEMA${suffix}`,
    DKOVA_SCHEMA: `DKOVA_SCHEMA${suffix}`,
    EKOVA_SCHEMA: `EKOVA_SCHEMA${suffix}`,
    FKOVA_SCHEMA: `FKOVA_SCHEMA${suffix}`,
    GKOVA_SCHEMA: `GKOVA_SCHEMA${suffix}`,
    HKOVA_SCHEMA: `HKOVA_SCHEMA${suffix}`,
    IKOVA_SCHEMA: `IKOVA_SCHEMA${suffix}`,
    JKOVA_SCHEMA: `JKOVA_SCHEMA${suffix}`,
    KKOVA_SCHEMA: `KKOVA_SCHEMA${suffix}`,
    LKOVA_SCHEMA: `LKOVA_SCHEMA${suffix}`,
    MKOVA_SCHEMA: `MKOVA_SCHEMA${suffix}`,
    NKOVA_SCHEMA: `NKOVA_SCHEMA${suffix}`,
    OKOVA_SCHEMA: `OKOVA_SCHEMA${suffix}`,
    PKOVA_SCHEMA: `PKOVA_SCHEMA${suffix}`,
    QKOVA_SCHEMA: `QKOVA_SCHEMA${suffix}`,
    RKOVA_SCHEMA: `RKOVA_SCHEMA${suffix}`,
    SKOVA_SCHEMA: `SKOVA_SCHEMA${suffix}`,
    TKOVA_SCHEMA: `TKOVA_SCHEMA${suffix}`,
    UKOVA_SCHEMA: `UKOVA_SCHEMA${suffix}`,
    VKOVA_SCHEMA: `VKOVA_SCHEMA${suffix}`,
    WKOVA_SCHEMA: `WKOVA_SCHEMA${suffix}`,
    XKOVA_SCHEMA: `XKOVA_SCHEMA${suffix}`,
    YKOVA_SCHEMA: `YKOVA_SCHEMA${suffix}`,
    ZKOVA_SCHEMA: `ZKOVA_SCHEMA${suffix}`,
    LBKOVA_SCHEMA: `LBKOVA_SCHEMA${suffix}`,
    ZIBU_SCHEMA: `ZIBU_SCHEMA${suffix}`,
    CKOVA_TX_HISTORY_SCHEMA: `CKOVA_TX_HISTORY_SCHEMA${suffix}`,
    DORVIK_TX_HISTORY_SCHEMA: `DORVIK_TX_HISTORY_SCHEMA${suffix}`,
    SARN_TX_HISTORY_SCHEMA: `SARN_TX_HISTORY_SCHEMA${suffix}`,
    VURO_TX_HISTORY_SCHEMA: `VURO_TX_HISTORY_SCHEMA${suffix}`,
    KETRIX_TX_HISTORY_SCHEMA: `KETRIX_TX_HISTORY_SCHEMA${suffix}`,

    ORBISFELD: `ORBISFELD${suffix}`,
    MY_LAND: `MY_LAND${suffix}`,
    ORBISFELD_COUPON: `ORBISFELD_COUPON${suffix}`,
    ORBISFELD_MAIL_SCHEMA: `ORBISFELD_MAIL_SCHEMA${suffix}`,
  }) as const;

/**
 * `WALLET_HISTORY_SCHEMAS` takes its names from this set, so its entries name the tables of users
 * with identity verification. Because of `as const` and the type parameter `Suffix`, each value
 * has its own literal type instead of plain `string`, and a misspelt table name fails at compile
 * time.
 */
export const SCHEMA_NAMES_DEFAULT = schemaNames('');
/**
 * `SKOVA_SCHEMA` becomes `SKOVA_SCHEMA_NON_KYC` here, while `USER_SCHEMA` and `DAYBYDAY_SCHEMA`
 * take no suffix and name the same table in both sets. Code that goes through both sets therefore
 * meets those two twice. With another suffix, rows already stored under the old names would no
 * longer be found.
 */
export const SCHEMA_NAMES_NON_KYC = schemaNames('_NON_KYC');

/**
 * Both sets come from the same function, so a key of this type fits either one. It is the key and
 * not the table's name: `SKOVA_SCHEMA_NON_KYC` is a value, but no `SchemaKey`.
 */
export type SchemaKey = keyof typeof SCHEMA_NAMES_DEFAULT;
