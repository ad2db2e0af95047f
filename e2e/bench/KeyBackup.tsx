import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OverlayLayer } from '@/app/overlay/OverlayLayer';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { Ground } from '@/components/Ground';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { saveKeyFile } from '@/helpers/keyFile';
import { genKeyFunction } from '@/helpers/keyPairs';
import { keyValueStore } from '@/helpers/keyValueStore';
import { accountActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import { CertificateBackupModal } from '@/views/home/backup/CertificateBackupModal';
import { Providers } from './Providers';

async function makeKeys(hasFile: boolean) {
  const pair = genKeyFunction();
  if (!pair.success) return;
  const { publicKey, privateKey } = pair;
  store.dispatch(accountActions.updateAccount({ userId: 'alice', publicKey }));
  await keyValueStore.remove(STORAGE_KEYS.KEY_BACKUP_DONE);
  await keyValueStore.set(STORAGE_KEYS.USER_PRIVATE_KEY, privateKey);
  if (hasFile) await saveKeyFile({ account: 'alice', publicKey, privateKey });
}

function Page() {
  const [visit, setVisit] = useState(0);
  const open = () => setVisit(visit + 1);
  const doors = {
    Visit: open,
    'New keys': () => makeKeys(true).then(open),
    'No file': () => makeKeys(false).then(open),
  };
  return (
    <OverlayLayer>
      <View style={styles.page}>
        <Ground />
        {Object.entries(doors).map(([title, onPress]) => (
          <AppButton
            key={title}
            title={title}
            type={BUTTON_TYPE.cancel}
            size="page"
            onPress={onPress}
          />
        ))}
      </View>
      <CertificateBackupModal key={visit} />
    </OverlayLayer>
  );
}

export default () => <Providers page={Page} />;

const styles = StyleSheet.create({ page: { flex: 1, gap: 14, padding: 18 } });
