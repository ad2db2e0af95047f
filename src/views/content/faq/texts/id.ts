import type { FaqList } from '../faqList';

export const id: FaqList = [
  {
    _id: 'velmora',
    title: 'Apa itu Velmora?',
    content:
      '<p>Permainan dengan karakter milik Anda sendiri, lengkap dengan dompet Kova, peta tempat Anda bisa memiliki tanah, dan hadiah untuk mengundang teman. Velmora adalah bagian dari ekosistem Quandrel.</p>',
  },
  {
    _id: 'earning',
    title: 'Bagaimana cara mendapatkan Kova?',
    content:
      '<p>Kova bertambah setiap jam, walaupun aplikasinya tidak dibuka: 0.3ϟ untuk Anda sendiri dan 0.2ϟ untuk setiap teman yang bergabung lewat undangan Anda, setelah identitas Anda berdua diverifikasi. Trelping memasukkannya ke dompet Anda.</p>',
  },
  {
    _id: 'trelping',
    title: 'Apa itu Trelping?',
    content:
      '<p>Trelping mengubah Kova yang Anda kumpulkan setiap jam menjadi sKova yang bisa dipakai. Buka <b>Trelping</b> di dompet, lalu ajukan permintaan.</p><p>Anda bisa memintanya sekali seminggu. Kalau gagal, Anda bisa meminta lagi keesokan harinya dan tidak ada yang hilang. Identitas Anda harus sudah diverifikasi.</p>',
  },
  {
    _id: 'kinds',
    title: 'Mengapa jenis Kova begitu banyak?',
    content:
      '<p>Setiap jenis punya asal atau kegunaan sendiri:</p><ul><li><b>sKova</b>: dari Trelping, bisa dikirim ke orang lain.</li><li><b>aKova</b>: hadiah menonton iklan.</li><li><b>cKova</b>: dipakai di seluruh platform, bisa dikirim dan di-tokenize, juga dihasilkan tanah Anda.</li><li><b>gKova</b>: untuk permainan.</li><li><b>lKova</b>: untuk tanah.</li><li><b>rKova</b>: hadiah dari tim kami.</li></ul><p>Banyak di antaranya bisa saling ditukar.</p>',
  },
  {
    _id: 'sending',
    title: 'Bagaimana cara mengirim Kova ke teman?',
    content:
      '<p>Buka <b>sKova</b> atau <b>cKova</b> di dompet, masukkan ID teman Anda dan jumlahnya, lalu konfirmasi dengan kata sandi. Biaya sekali kirim 1ϟ.</p><p><b>Kiriman tidak bisa dibatalkan</b>, jadi periksa ID-nya sebelum konfirmasi.</p><p>sKova hanya bisa diterima teman yang identitasnya sudah diverifikasi. cKova bisa dikirim ke siapa saja.</p>',
  },
  {
    _id: 'exchange',
    title: 'Bisakah satu jenis Kova ditukar dengan jenis lain?',
    content:
      '<p>Bisa, dengan <b>Exchange</b> di dompet. Pilih jenis yang ingin Anda tukar, dan daftar di sebelahnya menunjukkan apa yang bisa Anda dapat. Biayanya tertera sebelum Anda mengonfirmasi.</p><p>Tanpa verifikasi identitas, Anda bisa menukar gKova, cKova, dan Zibu.</p>',
  },
  {
    _id: 'tokenizing',
    title: 'Bagaimana cara memindahkan Kova ke dompet di luar aplikasi?',
    content:
      '<p>Gunakan <b>Tokenizing</b> di dompet. Yang dipakai adalah cKova, jadi tukar dulu jenis lain ke cKova. Setelah itu cKova tidak bisa kembali menjadi sKova.</p><p>Masukkan alamat dompet luar Anda dan tunggu sampai terdaftar. Lalu pilih jumlah dalam kelipatan 100ϟ, paling banyak 1,000ϟ per hari. Biayanya 3%.</p><p>Periksa alamatnya baik-baik. Tidak ada yang bisa mengembalikan kiriman ke alamat yang salah.</p>',
  },
  {
    _id: 'attendance',
    title: 'Mengapa saya perlu absen setiap hari?',
    content:
      '<p>Skor absensi Anda dimulai dari 100 pada absen pertama. Setiap hari berikutnya Anda menekan stempel di halaman absensi, skornya naik sedikitnya 2 poin. Makin tinggi skornya, makin banyak sKova yang bisa Anda kirim dalam setahun: 500,000ϟ selama skornya di bawah 300, dan 700,000ϟ sejak 300. Kalau skornya menjadi 0, Anda tidak bisa absen lagi, dan hanya bisa mengirim 50,000ϟ setahun.</p>',
  },
  {
    _id: 'missed',
    title: 'Apa yang terjadi kalau saya lupa absen sehari?',
    content:
      '<p>Skor Anda berkurang 3 poin. Setelah mencapai 300, skor tidak akan turun di bawah kelipatan seratus terakhirnya karena hari yang terlewat.</p><p>Hari baru dimulai tengah malam UTC, yaitu pukul 7 pagi WIB.</p>',
  },
  {
    _id: 'invite',
    title: 'Bagaimana cara mengundang teman?',
    content:
      '<p>Tekan tombol bagikan di beranda atau di atas daftar teman yang Anda undang, lalu kirim pesannya. Di dalamnya ada tautan pribadi Anda. Akun yang dibuat di peramban tempat tautan itu dibuka dihitung sebagai undangan Anda.</p>',
  },
  {
    _id: 'five-friends',
    title: 'Apa yang saya dapat kalau mengundang lima teman?',
    content:
      '<p>Setelah lima teman yang Anda undang memverifikasi identitas mereka, Anda mendapat kupon untuk satu bagian tanah di Orbisfeld. Daftar teman yang diundang menunjukkan siapa yang sudah terverifikasi.</p>',
  },
  {
    _id: 'verification',
    title: 'Mengapa identitas saya perlu diverifikasi?',
    content:
      '<p>Setelah itu Anda bisa memakai bagian lain dari aplikasi ini: Trelping, sKova, tanah, absensi, dan daftar teman yang Anda undang. Verifikasi juga memastikan setiap orang hanya punya satu akun, supaya permainannya adil.</p>',
  },
  {
    _id: 'verify-how',
    title: 'Bagaimana cara memverifikasi identitas?',
    content:
      '<p>Verifikasi alamat email di profil Anda. Lalu tekan <b>KYC Action</b> di beranda. Kalau di sana ada lima permata, kumpulkan semuanya lalu tekan.</p><p>Anda perlu mengambil tiga foto:</p><ul><li>foto diri Anda dengan pose yang ditunjukkan aplikasi,</li><li>foto diri Anda sambil memegang kartu identitas,</li><li>foto kartu identitas yang semua isinya terbaca jelas.</li></ul><p>Pemeriksaannya bisa memakan waktu sampai 14 hari. Hasilnya kami kirim lewat email.</p>',
  },
  {
    _id: 'refused',
    title: 'Verifikasi saya ditolak. Apa yang harus saya lakukan?',
    content:
      '<p>Aplikasi memberi tahu alasannya, misalnya foto buram atau nama yang berbeda dari kartu identitas. Perbaiki, lalu ajukan lagi. Pengajuan ulang tidak dikenai biaya.</p>',
  },
  {
    _id: 'private-key',
    title: 'Apa itu kunci pribadi?',
    content:
      '<p>Deretan karakter panjang yang membuktikan bahwa akun itu milik Anda. Ponsel Anda membuatnya saat Anda mendaftar. <b>Jangan tunjukkan kepada siapa pun</b>, termasuk orang yang mengaku dari tim kami: siapa pun yang memilikinya bisa memakai akun Anda.</p>',
  },
  {
    _id: 'key-file',
    title: 'Untuk apa file kunci?',
    content:
      '<p>File itu menyimpan kunci pribadi Anda. File ini membawa kunci itu ke ponsel baru, jadi simpan salinannya di tempat lain. Aplikasi akan mengingatkan Anda di beranda sampai Anda punya salinannya. Untuk masuk di ponsel baru, yang Anda perlukan adalah kata sandi, bukan file ini.</p>',
  },
  {
    _id: 'new-phone',
    title: 'Bagaimana kalau saya ganti ponsel?',
    content:
      '<p>Masuk di ponsel baru dengan ID dan kata sandi Anda. Koin, tanah, dan karakter Anda tetap ada. Supaya kunci pribadi Anda juga ada di ponsel baru, buka profil, tekan <b>Kunci pribadi</b>, lalu pilih file kunci Anda.</p>',
  },
  {
    _id: 'password',
    title: 'Bagaimana kalau saya lupa kata sandi?',
    content:
      '<p>Tekan <b>Lupa kata sandi</b> di halaman masuk, atau di profil Anda pada <b>Kata sandi</b>. Kami mengirim kode ke alamat email yang sudah Anda verifikasi, dan dengan kode itu Anda membuat kata sandi baru. Kodenya berlaku 10 menit.</p><p>Jadi verifikasi alamat email di profil sebelum Anda membutuhkannya. Tanpa itu, tidak ada yang bisa memberi Anda kata sandi baru.</p><p>Lakukan hal yang sama kalau ponsel Anda hilang: kata sandi baru mengeluarkan akun Anda dari ponsel itu, dan tanpa kata sandi itu tidak ada yang bisa masuk lagi.</p>',
  },
  {
    _id: 'signed-out',
    title: 'Mengapa saya dikeluarkan dari akun?',
    content:
      '<p>Anda hanya bisa masuk di satu ponsel pada satu waktu. Kalau Anda masuk di ponsel lain, di sini Anda keluar. Hal yang sama terjadi setelah kata sandi diatur ulang.</p><p>Kalau itu bukan Anda, tekan <b>Lupa kata sandi</b> di halaman masuk dan segera buat kata sandi baru. Setelah itu orang lain tidak bisa lagi memakai akun Anda.</p>',
  },
  {
    _id: 'clock',
    title: 'Mengapa aplikasi meminta saya memeriksa waktu?',
    content:
      '<p>Jam ponsel Anda tidak boleh meleset lebih dari lima menit. Biarkan ponsel mengatur tanggal dan waktu secara otomatis, lalu buka aplikasinya lagi.</p>',
  },
  {
    _id: 'game-money',
    title: 'Apa itu Dol dan Zibu?',
    content:
      '<p><b>Dol</b> Anda dapatkan dengan bermain. Gunanya untuk membeli rumah dan meningkatkan barang, dan hanya berlaku di dalam permainan.</p><p><b>Zibu</b> dipakai untuk membeli putaran, energi, perbaikan, dan penampilan baru. Zibu dan gKova bisa saling ditukar.</p><p>Energi pulih sedikit setiap jam, dan lebih banyak di rumah yang lebih baik. Energi juga bisa dimenangkan dari putaran.</p>',
  },
  {
    _id: 'land',
    title: 'Apa yang saya miliki kalau membeli tanah?',
    content:
      '<p>Bagian dari satu petak di peta Orbisfeld. Itu tidak memberi Anda hak apa pun atas tempat yang sebenarnya. Anda membayar dengan lKova, dan setiap bagian yang Anda bayar memberi Anda kupon untuk satu bagian lagi.</p><p>Setelah identitas Anda diverifikasi, satu bagian menghasilkan 0.3 cKova sehari, dibayar seminggu sekali dikurangi biaya 1ϟ. Harganya naik sedikit setiap hari.</p>',
  },
  {
    _id: 'delete',
    title: 'Bagaimana cara menghapus akun?',
    content:
      '<p>Tombolnya ada di bagian bawah profil Anda. Setelah itu semua isi akun hilang selamanya: koin, tanah, dan karakter. Kirim dulu yang ingin Anda simpan ke orang lain.</p><p>Ada pertanyaan lain? Tulis ke <a href="mailto:help@velmora.example">help@velmora.example</a>.</p>',
  },
];
