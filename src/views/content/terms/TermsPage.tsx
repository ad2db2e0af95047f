import { comingPage } from '@/components/ComingScreen';

export default comingPage('The page with the terms of use');
