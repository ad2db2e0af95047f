/** The buttons of the choice read like this in every language. */
export const CONFIRM = '확인';
export const BACK = '취소';
