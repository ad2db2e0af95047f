import { STORAGE_KEYS } from '@/config/storageKeys';
import { buildTermsHtml, TERMS_OF_REGISTRATION } from '@/views/content/terms/buildTermsHtml';
import { TermsPage, type TermsScreenProps } from './TermsPage';

/** The terms of the game, the last page before the registration form. */
export default function SecondTermsAgreementPage(
  screen: TermsScreenProps<'SecondTermsAgreementPage'>,
) {
  return (
    <TermsPage
      {...screen}
      html={buildTermsHtml(TERMS_OF_REGISTRATION)}
      agreementKey={STORAGE_KEYS.SECOND_TERMS_AGREED}
      next="RegistrationForm"
    />
  );
}
