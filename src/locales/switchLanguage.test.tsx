import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { i18n } from './i18n';
import { generalErrorText } from './messages';
import { switchLanguage } from './switchLanguage';
import { useTranslation } from './useTranslation';

function Page() {
  const { t } = useTranslation();
  return (
    <>
      <Text>{t('Next')}</Text>
      <Text>{t('Tokenizing')}</Text>
      <Text>{t('CONFIRM')}</Text>
      <Text>{generalErrorText(t)}</Text>
      <Text>{t('cAmount', { coin: '<KOVA> & co' })}</Text>
    </>
  );
}

const shown = () => screen.getAllByText(/./).map((text) => text.props.children);

const ENGLISH = [
  'Next',
  'Tokenizing',
  'CONFIRM',
  'Errors, contact admin for support',
  'Please enter <KOVA> & co amount',
];
const SPANISH = [
  'Siguiente',
  'Tokenizing',
  'CONFIRMAR',
  'Se produjo un error, contacta con el administrador',
  'Introduce la cantidad de <KOVA> & co',
];

it('shows an open page in the chosen language, with English for texts that it lacks', async () => {
  render(<Page />);
  expect(shown()).toEqual(ENGLISH);

  await act(() => switchLanguage('es'));
  expect(shown()).toEqual(SPANISH);

  await act(() => switchLanguage('en'));
  expect(shown()).toEqual(ENGLISH);
});

it('shows the language chosen last, even if the texts of an earlier one load later', async () => {
  render(<Page />);
  await act(async () => {
    await Promise.all([switchLanguage('es'), switchLanguage('en')]);
  });
  expect(shown()).toEqual(ENGLISH);
});

it('marks the Arabic lines, so that one that begins with a Latin name reads from the right', async () => {
  await switchLanguage('ar');
  expect(i18n.t('wTrelping4')).toBe('\u200FsKOVA (KOVA القابلة للتحويل)');
  expect(i18n.t('wTrelping8')).toBe('aKova');
  expect(i18n.t('registerComplete.title')).toMatch(/^\u200F/);
  expect(i18n.t('inviation-reward-note-3').trimStart()).toMatch(/^\u200F\S/);
  expect(i18n.t('home_info_nonkyc').split('\n\n')).toHaveLength(3);
  await switchLanguage('en');
});
