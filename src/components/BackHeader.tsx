import { BackArrow, PageBar } from './PageBar';

interface BackHeaderProps {
  /** Already translated. */
  title?: string;
  /** Called by the back arrow, which is there only when this is given. */
  handelBack?: () => void;
  /** Of the title. */
  testID?: string;
}

/** The header of the account's forms, whose buttons often lead back instead of an arrow. */
export const BackHeader = ({ title, handelBack, testID }: BackHeaderProps) => (
  <PageBar title={title} testID={testID} start={handelBack && <BackArrow onPress={handelBack} />} />
);
