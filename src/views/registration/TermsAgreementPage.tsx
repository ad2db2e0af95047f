import { STORAGE_KEYS } from '@/config/storageKeys';
import { useTerms } from '@/views/content/terms/useTerms';
import { AgreementPage, type AgreementScreenProps } from './AgreementPage';

/** The terms of use, in the app's language where they exist in it. */
export default function TermsAgreementPage(screen: AgreementScreenProps<'TermsAgreementPage'>) {
  return (
    <AgreementPage
      {...screen}
      terms={useTerms()}
      agreementKey={STORAGE_KEYS.TERMS_AGREED}
      next="SecondTermsAgreementPage"
    />
  );
}
