import type { TycoonGameFood } from '@/api/tycoonGame';
import { i18n } from '@/i18n';

export const nameOf = ({ id, name }: TycoonGameFood) => name ?? i18n.t('LabelFood', { number: id });
