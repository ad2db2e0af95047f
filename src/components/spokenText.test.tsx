/*
 * Checks which texts get a spoken replacement: those with a coin sign do, unless a part can be
 * pressed or is drawn by a component.
 */
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { spokenText } from './spokenText';

/**
 * Never drawn here: an element without children is enough to make the words undefined.
 */
const Part = () => null;

test.each<[ReactNode, string | undefined]>([
  [['-', '1,632', <Text key="fraction">.5</Text>, <Text key="sign">ϟ</Text>], '-1,632.5 Kova'],
  ['5 ₰ and 3ȡ', '5 Dorvik and 3 Dorvik'],
  ['ϟ', 'Kova'],
  ['1,632', undefined],
  // A label would hide these parts.
  [
    [
      '1ϟ ',
      <Text key="link" onPress={jest.fn()}>
        here
      </Text>,
    ],
    undefined,
  ],
  [['1ϟ ', <Part key="part" />], undefined],
])('of %j', (text, spoken) => expect(spokenText(text)).toBe(spoken));
