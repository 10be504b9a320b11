import { renderer } from 'dynamic_forms/rendering';
import { CodeListItem } from './domain/elements/CodeListItem.ts';
import { CodeValue } from './domain/elements/CodeValue.ts';
import { HealthPackageNominee } from './domain/elements/HealthPackageNominee.ts';
import { Image } from './domain/elements/Image.ts';
import { LocalizedText, LocalizedTextItem } from './domain/elements/LocalizedText.ts';
import { DemoWaitingForm, UpdateableBase, WaitingForm } from './domain/elements/WaitingForm.ts';
import type { LoanElement } from './domain/LoanElements.ts';
import { DemoWaitingFormView } from './presentation/waiting/DemoWaitingFormView.tsx';
import { WaitingFormView } from './presentation/waiting/WaitingFormView.tsx';

export const sharedElements: readonly LoanElement[] = [
  CodeListItem,
  CodeValue,
  Image,
  LocalizedText,
  LocalizedTextItem,
  UpdateableBase,
  renderer(DemoWaitingForm, DemoWaitingFormView),
  renderer(HealthPackageNominee, () => null),
  renderer(WaitingForm, WaitingFormView),
];
