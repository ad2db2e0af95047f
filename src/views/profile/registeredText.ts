import type { ByLanguage } from '@/config/languages';

/** Stands before the day on which the user registered. */
export const REGISTERED: ByLanguage<string> = {
  ar: 'تاريخ التسجيل',
  de: 'Registriert',
  en: 'Registered',
  es: 'Fecha de registro',
  fa: 'تاریخ ثبت‌نام',
  fr: 'Inscription',
  hi: 'पंजीकरण',
  id: 'Terdaftar',
  ja: '登録日',
  ko: '가입일',
  my: 'စာရင်းသွင်းသည့်နေ့',
  ne: 'दर्ता मिति',
  pt: 'Cadastro',
  ru: 'Регистрация',
  th: 'วันที่ลงทะเบียน',
  tl: 'Petsa ng rehistro',
  tr: 'Kayıt',
  ur: 'رجسٹریشن',
  vi: 'Ngày đăng ký',
  zh: '注册日期',
  zh_TW: '註冊日期',
};
