/*
 * Signs a demo user in to the app and then to the land service, and shows the land map with its
 * refresh control after that. The page stays empty until both steps are done, so the map mounts
 * with the user already in the store.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { landApi } from '@/api/landApi';
import { landMapActions } from '@/store/slices/orbisfeld';
import { store } from '@/store/store';
import LandMapView from '@/views/land/map/LandMapView';
import LandRefreshControl from '@/views/land/refresh/LandRefreshControl';
import { Providers } from './Providers';
import { signInUser } from './signInUser';

async function signIn(): Promise<void> {
  const { userId, token } = await signInUser('alice');
  // Must follow the app's sign-in, whose user id and token it passes on.
  const { data } = await landApi.signInLand({ mainnetId: userId, token });
  if (data) store.dispatch(landMapActions.setUser(data));
}

function Page() {
  const [isSignedIn, setIsSignedIn] = useState(false);
  useEffect(() => {
    signIn().then(() => setIsSignedIn(true));
  }, []);
  return (
    <View style={styles.whole}>
      {isSignedIn && <LandMapView />}
      {isSignedIn && <LandRefreshControl />}
    </View>
  );
}

/** The map with a button that no map of the app has. */
export default function Land() {
  return <Providers page={Page} />;
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
