/*
 * Puts the storage, file and sharing modules on the global object, then shows "ready". The
 * assignment happens during the render, so a flow that waits for this text can be sure to find
 * `storage`.
 */
import { Text } from 'react-native';
import * as database from '@/database';
import * as documentPicker from '@/platform/documentPicker';
import * as files from '@/platform/files';
import { plainStorage } from '@/platform/plainStorage';
import { secureStorage } from '@/platform/secureStorage';
import * as shareSheet from '@/platform/shareSheet';

const pieces = { database, documentPicker, files, plainStorage, secureStorage, shareSheet };

declare global {
  /** The flows call these modules by `page.evaluate`. */
  var storage: typeof pieces;
}

export default function Storage() {
  globalThis.storage = pieces;
  return <Text>ready</Text>;
}
