import { STORAGE_KEYS } from '@/config/storageKeys';
import { buildTermsHtml, TERMS_OF_REGISTRATION } from '@/views/content/terms/buildTermsHtml';
import { AgreementPage, type AgreementScreenProps } from './AgreementPage';

const gameTerms = { html: buildTermsHtml(TERMS_OF_REGISTRATION), direction: 'ltr' } as const;

/** The terms of the game, the last page before the registration form. */
export default function SecondTermsAgreementPage(
  screen: AgreementScreenProps<'SecondTermsAgreementPage'>,
) {
  return (
    <AgreementPage
      {...screen}
      terms={gameTerms}
      agreementKey={STORAGE_KEYS.SECOND_TERMS_AGREED}
      next="RegistrationForm"
    />
  );
}
