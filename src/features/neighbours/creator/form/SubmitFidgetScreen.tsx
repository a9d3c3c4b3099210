import { useState } from 'react';
import { CS_EMAIL_KR } from '@/api/config';
import { CUSTOM_LENGTH, FIDGET_TYPE, UploadFidgetType } from '@/api/custom';
import { i18n } from '@/i18n';
import { isKoreanEdition } from '@/platform/locale/contract';
import { navigate, useAuth } from '@/session';
import { useToggle } from '@/ui';
import { ContactFields } from './ContactFields';
import { emptyFidgetDraft, isFidgetComplete, withFidgetKind, withPicture } from './fidgetDraft';
import { Field } from './Field';
import { FormPage } from './FormPage';
import { ImageSubmitComponent } from './ImageSubmitComponent';
import { SubmitInteractiveModal } from './SubmitInteractiveModal';

/** The form for a fidget that the player has drawn. It is sent after the disclaimer. */
export function SubmitFidgetScreen() {
  const isKorean = useAuth((state) => isKoreanEdition(state.regionCode));
  const username = useAuth((state) => state.userInfo.username);
  const [draft, setDraft] = useState(() => emptyFidgetDraft(username));
  // An interactive fidget changes its picture when it is tapped.
  const [isInteractiveExplained, , closeExplanation, explain] = useToggle(false);
  const change = (changed: Partial<typeof draft>) => setDraft((before) => ({ ...before, ...changed }));
  const changeKind = (kind: UploadFidgetType) => setDraft((before) => withFidgetKind(before, kind));

  const goNextScreen = () =>
    navigate('Disclaimer', {
      ...draft,
      type: FIDGET_TYPE,
      thumbnailImage: draft.originalImage,
      phone: isKorean ? draft.phone : '',
    });
  return (
    <FormPage
      title={i18n.t('SubmitFidget')}
      isComplete={isFidgetComplete(draft, isKorean)}
      onNext={goNextScreen}
    >
      <ImageSubmitComponent
        draft={draft}
        onUpload={(place, imagePath) => setDraft((before) => withPicture(before, place, imagePath))}
        onExplain={explain}
        onMakeCommon={() => changeKind(UploadFidgetType.COMMON)}
      />
      <Field
        title={i18n.t('FidgetName')}
        value={draft.name}
        onChange={(name) => change({ name })}
        maxLength={CUSTOM_LENGTH.name}
        placeholder={i18n.t('MyFidget')}
      />
      <Field
        title={i18n.t('FidgetStory')}
        value={draft.story}
        onChange={(story) => change({ story })}
        maxLength={CUSTOM_LENGTH.story}
        multiline
        placeholder={i18n.t('WriteYourFidgetStory')}
      />
      <ContactFields
        contact={draft}
        onChange={change}
        nicknameGuide={i18n.t('InputNicknameGuide2')}
        asksForPhone={isKorean}
        emailExample={CS_EMAIL_KR}
      />
      <SubmitInteractiveModal
        isVisible={isInteractiveExplained}
        onPressCancel={closeExplanation}
        onPressConfirm={() => {
          changeKind(UploadFidgetType.INTERACTIVE);
          closeExplanation();
        }}
      />
    </FormPage>
  );
}
