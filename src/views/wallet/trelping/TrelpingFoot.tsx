import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { IconButton } from '@/components/IconButton';
import next from '@/static/images_v2/wallet/next.png';
import nextOff from '@/static/images_v2/wallet/next-off.png';
import previous from '@/static/images_v2/wallet/previous.png';
import previousOff from '@/static/images_v2/wallet/previous-off.png';

interface TrelpingFootProps {
  page: number;
  pageCount: number;
  openPage: (page: number) => void;
  button: { isOpen: boolean; label: string };
  onRequest: () => void;
}

/** The request button, between arrows if there are several pages. */
export function TrelpingFoot({ page, pageCount, openPage, button, onRequest }: TrelpingFootProps) {
  const { width } = useWindowDimensions();
  const hasPages = pageCount > 1;
  const isFirst = page <= 1;
  const isLast = page >= pageCount;
  return (
    <View style={styles.bar}>
      {hasPages && (
        <IconButton
          source={isFirst ? previousOff : previous}
          {...ARROW}
          mirrors
          label={`Page ${page - 1}`}
          disabled={isFirst}
          onPress={() => openPage(page - 1)}
        />
      )}
      <AppButton
        title={button.label}
        type={button.isOpen ? BUTTON_TYPE.submit : BUTTON_TYPE.disabled}
        lowerCase
        onPress={onRequest}
        bgStyle={[styles.request, { width: width / 1.5 }]}
      />
      {hasPages && (
        <IconButton
          source={isLast ? nextOff : next}
          {...ARROW}
          mirrors
          label={`Page ${page + 1}`}
          disabled={isLast}
          onPress={() => openPage(page + 1)}
        />
      )}
    </View>
  );
}

const ARROW = { width: 25, height: 30 };

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    margin: 20,
  },
  request: { flexGrow: 0, flexShrink: 1, flexBasis: 'auto', height: 50, marginHorizontal: 0 },
});
