import type { Images } from '@/components/look/images';

export type SouvenirKind = {
  label: string;
  /** The label in `confirmSouvenir`. */
  confirmLabel: string;
  classSvenrCd: string;
  image: keyof typeof Images.size;
  /** The child's name is written on it. */
  isNamed?: boolean;
};

export const souvenirKinds: readonly SouvenirKind[] = [
  {
    label: '4학기 : 옐루옐루 상장',
    confirmLabel: '4학기 : 옐루옐루상장',
    classSvenrCd: 'CSV001',
    image: 'semesterCertificate4',
    isNamed: true,
  },
  {
    label: '8학기: 옐루옐루 메달',
    confirmLabel: '8학기 : 옐루옐루 메달',
    classSvenrCd: 'CSV002',
    image: 'semesterCertificate8',
  },
];
