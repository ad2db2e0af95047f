import { configure } from '@testing-library/react-native';

/** A busy machine may need longer than the usual second to load what a test has just opened. */
configure({ asyncUtilTimeout: 10_000 });
