import { type ReactElement, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import WebView from 'react-native-webview';
import { inForeground } from './foreground';
import { openLink } from './links';

export interface WebPageProps {
  address: string;
  /** For those who can't see the page. */
  title: string;
  /** Takes the page's place when it doesn't load. The function loads it again. */
  failure: (retry: () => void) => ReactElement;
  style?: StyleProp<ViewStyle>;
}

const isWebAddress = (address: string) => /^https?:/i.test(address);

/** A page of the web inside the app. Its scripts run, but it can't reach the app. */
export function WebPage({ address, title, failure, style }: WebPageProps) {
  const [visit, setVisit] = useState(0);
  const load = () => setVisit((last) => last + 1);
  return (
    <WebView
      key={visit}
      accessibilityLabel={title}
      source={{ uri: address }}
      javaScriptEnabled
      // A link that asks for a new window opens in this one. The phone would load it where nobody sees it.
      setSupportMultipleWindows={false}
      // All links are asked about below. Those to a mail or phone number belong to other apps.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => {
        if (isWebAddress(url)) return true;
        openLink(url);
        return false;
      }}
      // The phone ends the page's own process when it needs the memory, and leaves an empty view.
      onRenderProcessGone={() => inForeground(load)}
      renderError={() => <View style={StyleSheet.absoluteFill}>{failure(load)}</View>}
      style={style}
    />
  );
}
