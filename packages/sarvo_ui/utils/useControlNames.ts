/*
 * Gives icon-only controls their spoken names in the language of the current locale. The table
 * holds the same keys for each of its four languages, and the hook returns the whole set for one
 * of them.
 */
import { Messages, useL10n } from 'sarvo_l10n';

/** What screen readers call the controls that show only an icon. */
const names = {
  vi: {
    back: 'Quay lại',
    clear: 'Xóa nội dung',
    close: 'Đóng',
    copy: 'Sao chép',
    decrease: 'Giảm',
    hide: 'Ẩn',
    increase: 'Tăng',
    information: 'Thông tin thêm',
    more: 'Thao tác khác',
    myLocation: 'Vị trí của tôi',
    next: 'Tiếp theo',
    phoneBook: 'Chọn từ danh bạ',
    previous: 'Trước đó',
    sendByEmail: 'Gửi qua email',
    share: 'Chia sẻ',
    show: 'Hiện',
  },
  en: {
    back: 'Back',
    clear: 'Clear',
    close: 'Close',
    copy: 'Copy',
    decrease: 'Decrease',
    hide: 'Hide',
    increase: 'Increase',
    information: 'More information',
    more: 'More actions',
    myLocation: 'My location',
    next: 'Next',
    phoneBook: 'Choose from contacts',
    previous: 'Previous',
    sendByEmail: 'Send by e-mail',
    share: 'Share',
    show: 'Show',
  },
  id: {
    back: 'Kembali',
    clear: 'Hapus isi',
    close: 'Tutup',
    copy: 'Salin',
    decrease: 'Kurangi',
    hide: 'Sembunyikan',
    increase: 'Tambah',
    information: 'Info lebih lanjut',
    more: 'Tindakan lainnya',
    myLocation: 'Lokasi saya',
    next: 'Berikutnya',
    phoneBook: 'Pilih dari kontak',
    previous: 'Sebelumnya',
    sendByEmail: 'Kirim lewat email',
    share: 'Bagikan',
    show: 'Tampilkan',
  },
  hi: {
    back: 'वापस जाएं',
    clear: 'साफ़ करें',
    close: 'बंद करें',
    copy: 'कॉपी करें',
    decrease: 'घटाएं',
    hide: 'छिपाएं',
    increase: 'बढ़ाएं',
    information: 'अधिक जानकारी',
    more: 'अन्य विकल्प',
    myLocation: 'मेरा स्थान',
    next: 'अगला',
    phoneBook: 'संपर्कों से चुनें',
    previous: 'पिछला',
    sendByEmail: 'ईमेल से भेजें',
    share: 'साझा करें',
    show: 'दिखाएं',
  },
} as const;

/**
 * Takes its keys from the English names and widens the values to string, as the literal types
 * would otherwise admit the English words alone. A key added there has to be added to the other
 * languages too, or the hook's return no longer compiles.
 */
type ControlNames = Readonly<Record<keyof (typeof names)['en'], string>>;

export function useControlNames(): ControlNames {
  useL10n(names);
  // The first two letters choose the language, so en_US gives en. The locale has to begin with vi,
  // en, id or hi: any other finds no entry, and the cast keeps the compiler from telling.
  return names[Messages.locale.slice(0, 2) as keyof typeof names];
}
