import { type ComponentType, useState } from 'react';
import { useTranslation } from '@/locales/useTranslation';
import { KycFilledButton } from '../components/KycButtons';
import { KycPage } from '../components/KycPage';
import { SHOTS, type ShotName } from '../flow/kycSteps';
import type { KycFlow } from '../flow/useKycFlow';
import { ActionInstruction } from './ActionInstruction';
import { CardInstruction, PassportInstruction } from './DocumentInstructions';
import { SelfieInstruction } from './SelfieInstruction';
import { SideChoice, type Sides } from './SideChoice';

const INSTRUCTIONS: Record<ShotName, ComponentType> = {
  action: ActionInstruction,
  selfie: SelfieInstruction,
  oneSide: PassportInstruction,
  cardFront: () => <CardInstruction face="front" />,
  cardBack: () => <CardInstruction face="back" />,
};

/** Says how to take a photo. Without a photo it asks how many sides the document has. */
export function KycInstructionStep({ next, back, shot }: KycFlow & { shot?: ShotName }) {
  const { t } = useTranslation();
  const [sides, setSides] = useState<Sides>();
  const Instruction = shot && INSTRUCTIONS[shot];

  const openCamera = () => next();
  const takeDocument = () => next(SHOTS[sides === 1 ? 'oneSide' : 'cardFront'].first);
  return (
    <KycPage
      back={back}
      stepKyc={shot ? SHOTS[shot].stepKyc : 3}
      footer={
        <KycFilledButton
          title={t('Next')}
          disabled={!shot && !sides}
          onPress={shot ? openCamera : takeDocument}
        />
      }
    >
      {Instruction ? <Instruction /> : <SideChoice sides={sides} onChoose={setSides} />}
    </KycPage>
  );
}
