import { useState } from 'react';
import { useFetched } from '@/components/useFetched';
import { useSchemaNames } from '@/database';
import { useAppDispatch } from '@/store';
import { useSession } from '@/store/useSession';
import { signInToLand } from './signInToLand';

/** Signs the user in to the land service when the map opens, and tries again until there is an answer. */
export function useLandSignIn(): void {
  const dispatch = useAppDispatch();
  const { userId, token } = useSession();
  const schemas = useSchemaNames();
  // Once is enough: an answer from before the user's choice of a type of land would ask for it again.
  const [isSignedIn, setIsSignedIn] = useState(false);
  useFetched(
    isSignedIn ? undefined : userId,
    () => signInToLand({ mainnetId: userId, token }, schemas, dispatch),
    { keep: () => setIsSignedIn(true) },
  );
}
