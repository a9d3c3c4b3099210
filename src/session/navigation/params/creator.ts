import type { CustomSubmission, SubmissionRequest, UploadFidgetType } from '@/api/custom/records';

export type CreatorParams = {
  Contest: undefined;
  /** Which entry, and all of them in the order in which the contest showed them. */
  ContestItem: { contestItemId: number; contestItemIds: readonly number[] };
  SubmitFidget: undefined;
  CheckMyFidget: { fidgets: CustomSubmission[]; onFidgetRemoved: (custom: CustomSubmission) => void };
  Disclaimer: SubmissionRequest & { uploadFidgetType: UploadFidgetType };
  SubmissionComplete: undefined;
  SubmitAsset: undefined;
  CheckMyAsset: { assets: CustomSubmission[]; onAssetRemoved: (custom: CustomSubmission) => void };
  Creator: undefined;
};
