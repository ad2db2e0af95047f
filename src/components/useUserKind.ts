import { platformName } from '@/platform/platformName';
import { useAppSelector } from '@/store';

export interface UserKindFlags {
  isKycUser: boolean;
  /** Unset while nobody is signed in. */
  isNonKycUser: boolean | undefined;
  isIos: boolean;
  isNonKycIosUser: boolean | undefined;
  isAndroid: boolean;
  isKycIosUser: boolean;
}

/** Routes, tabs and rows depend on whether the user's identity is verified, and on the phone. */
export function useUserKind(): UserKindFlags {
  const isNonKycUser = useAppSelector((state) => state.account.isNonKycUser);
  const isKycUser = !isNonKycUser;
  const isIos = platformName() === 'ios';
  return {
    isKycUser,
    isNonKycUser,
    isIos,
    isNonKycIosUser: isNonKycUser && isIos,
    isAndroid: platformName() === 'android',
    isKycIosUser: isKycUser && isIos,
  };
}
