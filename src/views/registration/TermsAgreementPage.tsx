import { STORAGE_KEYS } from '@/config/storageKeys';
import { useAppSelector } from '@/store';
import { termsTextTable } from '@/views/content/terms/termsTextTable';
import { TermsPage, type TermsScreenProps } from './TermsPage';

/** The terms of use, in the app's language where they exist in it. */
export default function TermsAgreementPage(screen: TermsScreenProps<'TermsAgreementPage'>) {
  const language = useAppSelector((state) => state.setting.language);
  const { translate } = termsTextTable.find(({ code }) => code === language) ?? termsTextTable[0];
  return (
    <TermsPage
      {...screen}
      html={translate('Velmora')}
      agreementKey={STORAGE_KEYS.TERMS_AGREED}
      next="SecondTermsAgreementPage"
    />
  );
}
