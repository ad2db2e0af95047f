import { type ComponentType, lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { colors, spacing } from '@/config/theme';

/** Signs a demo user in first, whose account the page needs. */
const asUser =
  <Page,>(userId: 'alice' | 'julia', load: () => Promise<Page>) =>
  async () => {
    const { signInUser } = await import('./signInUser');
    await signInUser(userId);
    return load();
  };

/** Pages with single components and screens, for the flows and to look at. Each is at `/app/#name`. */
const pages: Record<string, () => Promise<{ default: ComponentType }>> = {
  pieces: () => import('./Pieces'),
  form: () => import('./Form'),
  backKey: () => import('./platform/BackKey'),
  windows: () => import('./platform/Windows'),
  tabs: () => import('./Tabs'),
  account: () => import('./Account'),
  session: () => import('./Session'),
  registration: () => import('./Registration'),
  profileUpdate: asUser('julia', () => import('./ProfileUpdate')),
  countries: () => import('./Countries'),
  storage: () => import('./Storage'),
  walk: () => import('./Walk'),
  luckyBox: () => import('./LuckyBox'),
  attendance: () => import('./Attendance'),
  rewards: asUser('alice', () => import('./Rewards')),
  land: () => import('./Land'),
  wholeApp: () => import('./WholeApp'),
};

/** A page is chosen when the app loads, so the address alone is not enough. */
function open(name: string): void {
  globalThis.location.hash = name;
  globalThis.location.reload();
}

const PageList = () => (
  <View style={styles.list}>
    {Object.keys(pages).map((name) => (
      <AppButton
        key={name}
        title={name}
        type={BUTTON_TYPE.cancel}
        size="page"
        lowerCase
        onPress={() => open(name)}
      />
    ))}
  </View>
);

const load = pages[globalThis.location.hash.slice(1)];
const Page = load ? lazy(load) : PageList;

export function App() {
  return (
    <Suspense>
      <Page />
    </Suspense>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, gap: spacing.block, padding: spacing.side, backgroundColor: colors.ground },
});
