/*
 * Shows the address in an iframe that fills a view, whose size comes from `style`.
 */
import { View } from 'react-native';
import type { WebPageProps } from './WebPage';

const FRAME = { width: '100%', height: '100%', border: 0 } as const;

export const WebPage = ({ address, title, style }: WebPageProps) => (
  <View style={style}>
    <iframe src={address} title={title} style={FRAME} />
  </View>
);
