import { STORAGE_KEYS } from '@/config/storageKeys';
import { getItem, getLocalBoolean, setItem, setLocalBoolean } from './storageService';

const storage = { ...STORAGE_KEYS, getItem, setItem, getLocalBoolean, setLocalBoolean } as const;

/** The names of all entries with what reads and writes them; always the same object. */
export const useStorage = () => storage;
