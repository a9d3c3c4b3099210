import { useState } from 'react';
import { CS_EMAIL_GLOBAL, CS_EMAIL_KR } from '@/api/config';
import { CUSTOM_LENGTH, PEDESTAL_TYPE, UploadFidgetType } from '@/api/custom';
import { i18n } from '@/i18n';
import { isKoreanEdition } from '@/platform/locale/contract';
import { navigate, returnTo, useAuth } from '@/session';
import { useToggle } from '@/ui';
import { AgreementRow } from '../form/AgreementRow';
import { isContactComplete } from '../form/contact';
import { ContactFields } from '../form/ContactFields';
import { Field } from '../form/Field';
import { FormPage } from '../form/FormPage';
import { assetTypeOf } from './assetTypes';
import { ImageUploadView } from './ImageUploadView';
import { TypeTabs } from './TypeTabs';

/** The form on which players submit a picture for the adventure maps. */
export function SubmitAssetScreen() {
  const isKorean = useAuth((state) => isKoreanEdition(state.regionCode));
  const username = useAuth((state) => state.userInfo.username);
  const [draft, setDraft] = useState({
    type: PEDESTAL_TYPE,
    originalImage: '',
    name: '',
    story: '',
    nickname: username,
    email: '',
    phone: '',
  });
  const [isAgreed, toggleAgreed] = useToggle(false);
  const change = (changed: Partial<typeof draft>) => setDraft((before) => ({ ...before, ...changed }));
  const typeName = i18n.t(assetTypeOf(draft.type).name);

  const isFilled = draft.originalImage !== '' && draft.name !== '' && draft.story !== '';
  const goNextScreen = () =>
    navigate('Disclaimer', {
      ...draft,
      thumbnailImage: draft.originalImage,
      pressedImage: '',
      uploadFidgetType: UploadFidgetType.COMMON,
    });
  return (
    <FormPage
      title={i18n.t('SubmitAsset')}
      onBack={() => returnTo('Creator')}
      isComplete={isFilled && isAgreed && isContactComplete(draft, /* needsPhone */ true)}
      onNext={goNextScreen}
    >
      {/* Another type removes the picture, which was drawn for the previous type. */}
      <TypeTabs typeId={draft.type} onChange={(type) => change({ type, originalImage: '' })} />
      <ImageUploadView
        typeId={draft.type}
        imagePath={draft.originalImage}
        onChange={(originalImage) => change({ originalImage })}
      />
      <Field
        title={typeName + i18n.t('RegardingName')}
        value={draft.name}
        onChange={(name) => change({ name })}
        maxLength={CUSTOM_LENGTH.name}
        placeholder={i18n.t('RegardingMy') + typeName}
      />
      <Field
        title={typeName + i18n.t('RegardingDescription')}
        value={draft.story}
        onChange={(story) => change({ story })}
        maxLength={CUSTOM_LENGTH.story}
        multiline
        placeholder={i18n.t('WriteYourAssetStory')}
      />
      <ContactFields
        contact={draft}
        onChange={change}
        nicknameGuide={i18n.t('InputNicknameGuideForAsset')}
        asksForPhone
        emailExample={isKorean ? CS_EMAIL_KR : CS_EMAIL_GLOBAL}
      />
      <AgreementRow text={i18n.t('CopyrightAssetAgree')} isChecked={isAgreed} onPress={toggleAgreed} />
    </FormPage>
  );
}
