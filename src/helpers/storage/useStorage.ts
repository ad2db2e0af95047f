import { STORAGE_KEYS } from '@/config/storageKeys';
import { getItem, getLocalBoolean, setItem, setLocalBoolean } from './storageService';

const storage = { ...STORAGE_KEYS, getItem, setItem, getLocalBoolean, setLocalBoolean } as const;

/** All keys, and the functions to read and write them. It is always the same object. */
export const useStorage = () => storage;
