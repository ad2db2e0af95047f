import { comingPage } from '@/components/ComingScreen';

export default comingPage('The attendance calendar');
