/*
 * Opens the shared transfer pages for the coin `Dorvik`.
 */
import { transferKinds } from '@/views/wallet/transfer/transferKinds';
import { TransferPages } from './TransferPages';

export default function DorvikTransferScreen() {
  return <TransferPages kind={transferKinds.Dorvik} />;
}
