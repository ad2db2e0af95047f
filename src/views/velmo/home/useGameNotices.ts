import { useEffect, useEffectEvent, useState } from 'react';
import { fetchNotices } from '@/api/notices/fetchNotices';
import { type NoticeRow, noticeRepository, useSchemaNames } from '@/database';
import { useAppDispatch, useAppSelector } from '@/store';
import { singleDataAction } from '@/store/slices/notice';

/**
 * Fetches the notices when the screen opens, and tells the store whether there are new ones. Gives
 * the notices, and whether some are new.
 */
export function useGameNotices(language = 'en'): [notices: NoticeRow[], hasNotice: boolean] {
  const dispatch = useAppDispatch();
  const { NOTICE_SCHEMA } = useSchemaNames();
  const [notices, setNotices] = useState<NoticeRow[]>([]);
  const [hasNotice, setHasNotice] = useState(false);
  // A change of the language alone fetches nothing.
  const fetchAll = useEffectEvent(() => fetchNotices(NOTICE_SCHEMA, language));

  useEffect(() => {
    if (!NOTICE_SCHEMA) return;
    let isCurrent = true;
    fetchAll().then((result) => {
      if (!isCurrent) return;
      setHasNotice(result.hasNotice);
      setNotices(result.notices);
      dispatch(singleDataAction(result.hasNotice));
    });
    return () => {
      isCurrent = false;
    };
  }, [dispatch, NOTICE_SCHEMA]);

  // The daily check-in stores new notices too, and tells the store.
  const isNew = useAppSelector(({ notice }) => notice.hasNotice);
  const readStored = useEffectEvent(async () => {
    const stored = await noticeRepository.getByLanguage(NOTICE_SCHEMA, language);
    if (stored?.length) setNotices([...stored].reverse());
  });
  useEffect(() => {
    if (isNew) readStored();
  }, [isNew]);

  return [notices, hasNotice];
}
