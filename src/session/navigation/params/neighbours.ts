import type { CustomSubmission, SubmissionRequest, UploadFidgetType } from '@/api/custom/records';

export type NeighboursParams = {
  NPCList: undefined;
  OfflineReward: undefined;
  ItemExchange: { restrictMode?: boolean; costItemId?: number; unitPerInsert?: number } | undefined;
  Creator: undefined;
  SubmitFidget: undefined;
  CheckMyFidget: { fidgets: CustomSubmission[]; onFidgetRemoved: (custom: CustomSubmission) => void };
  Disclaimer: SubmissionRequest & { uploadFidgetType: UploadFidgetType };
  SubmissionComplete: undefined;
  SubmitAsset: undefined;
  CheckMyAsset: { assets: CustomSubmission[]; onAssetRemoved: (custom: CustomSubmission) => void };
};
