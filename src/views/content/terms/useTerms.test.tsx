/*
 * Checks the hook against the app's real store: the terms load, disappear while another language
 * loads, and fall back to English when a text can't be loaded. The steps build on each other,
 * because the store keeps the language chosen by the step before. An empty async act between them
 * gives the pending load time to finish and the hook time to render again.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { LanguageCode } from '@/config/languages';
import { settingActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import { useTerms } from './useTerms';

// Jest runs this factory when the Korean text is first required, so the error comes up at that
// moment, just as if the text could not be fetched. The other languages are not touched.
jest.mock('./texts/ko', () => {
  throw new Error('No connection');
});

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

const choose = (language: LanguageCode) => store.dispatch(settingActions.changeLanguage(language));

test('the terms follow the language of the app, and are English when they do not load', async () => {
  // Keeps console.log quiet during the test.
  jest.spyOn(console, 'log').mockImplementation();
  const { result } = renderHook(useTerms, { wrapper });
  // Reads the first heading of the terms on view. It is undefined as long as the hook has no
  // terms, so a load that hasn't finished fails the comparison instead of throwing.
  const heading = () => result.current?.html.match(/<h2>(.*?)<\/h2>/)?.[1];
  await act(async () => {});
  expect(heading()).toBe('1. What these terms cover');

  // This act is synchronous, so the hook has rendered with the new language but the Spanish text
  // has not arrived. The terms it still holds are stored under the earlier language, and it must
  // return undefined rather than show them.
  act(() => choose('es'));
  expect(result.current).toBeUndefined();
  await act(async () => {});
  expect(heading()).toBe('1. Qué regulan estas condiciones');

  // Two changes in a row: Portuguese terms must not end up on view, since the language is Korean
  // by then. The Korean text throws, and the hook has no catch of its own, so the English terms
  // have to come out of loadTerms. The hook stores them under 'ko', which is why they count as the
  // terms for the current language.
  await act(async () => {
    choose('pt');
    choose('ko');
  });
  expect(heading()).toBe('1. What these terms cover');
});
