import type { StyleProp, ViewStyle } from 'react-native';
import WebView from 'react-native-webview';

export interface WebPageProps {
  address: string;
  /** For those who can't see the page. */
  title: string;
  style?: StyleProp<ViewStyle>;
}

/** A page of the web inside the app. Its scripts run, but it can't reach the app. */
export const WebPage = ({ address, title, style }: WebPageProps) => (
  <WebView accessibilityLabel={title} source={{ uri: address }} javaScriptEnabled style={style} />
);
