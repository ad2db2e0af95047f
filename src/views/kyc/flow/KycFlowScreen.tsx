import { StyleSheet, View } from 'react-native';
import { LoadingModal } from '@/components/LoadingModal';
import { lazyScreen } from '@/components/lazyScreen';
import { ScreenBackground } from '@/components/ScreenBackground';
import { useAppDispatch, useAppSelector } from '@/store';
import { kycActions } from '@/store/slices/kyc';
import { KycRefusedStep } from '../ends/KycRefusedStep';
import { KycSubmittedStep } from '../ends/KycSubmittedStep';
import { KycInstructionStep } from '../instruction/KycInstructionStep';
import { KycNigeriaStep } from '../number/KycNigeriaStep';
import { KycReviewStep } from '../review/KycReviewStep';
import { KycTwoSideReviewStep } from '../review/KycTwoSideReviewStep';
import { KycTermsStep } from '../terms/KycTermsStep';
import { KycLoadingView } from './KycLoadingView';
import { KYC_STEPS, shotOf } from './kycSteps';
import { type KycFlow, useKycFlow } from './useKycFlow';
import { useStatusCheck } from './useStatusCheck';

// Loads the phone's camera only when it is needed.
const KycCameraStep = lazyScreen(() => import('../camera/KycCameraStep'));

/** The wizard that verifies the user's identity: it shows one step at a time. */
export function KycFlowScreen() {
  const { step, ...flow } = useKycFlow();
  useStatusCheck(step === KYC_STEPS.statusCheck, flow);
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(({ kyc }) => kyc.loadingKyc);
  // Leaving the flow would delete the photos, perhaps while they are being sent.
  const hideBusyOverlay = () => dispatch(kycActions.setLoadingKyc(false));
  return (
    <View style={styles.page}>
      <ScreenBackground />
      <KycStep step={step} {...flow} />
      <LoadingModal isLoading={isLoading} onRequestClose={hideBusyOverlay} />
    </View>
  );
}

function KycStep({ step, ...flow }: KycFlow & { step: number }) {
  const shot = shotOf(step);
  if (shot?.page === 'camera') return <KycCameraStep key={step} {...flow} shot={shot.name} />;
  if (shot?.page === 'review') return <KycReviewStep {...flow} shot={shot.name} />;
  if (shot || step === KYC_STEPS.chooseSide) {
    return <KycInstructionStep {...flow} shot={shot?.name} />;
  }
  switch (step) {
    case KYC_STEPS.terms:
      return <KycTermsStep {...flow} />;
    case KYC_STEPS.twoSideReview:
      return <KycTwoSideReviewStep {...flow} />;
    case KYC_STEPS.submitted:
      return <KycSubmittedStep {...flow} />;
    case KYC_STEPS.identityNumber:
      return <KycNigeriaStep {...flow} />;
    case KYC_STEPS.refused:
      return <KycRefusedStep {...flow} />;
    default:
      return <KycLoadingView back={flow.back} />;
  }
}

const styles = StyleSheet.create({ page: { flex: 1 } });
