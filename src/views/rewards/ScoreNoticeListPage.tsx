import { comingPage } from '@/components/ComingScreen';

export default comingPage('The list of score notices');
