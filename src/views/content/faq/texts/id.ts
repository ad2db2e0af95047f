import type { FaqList } from '../faqList';

export const id: FaqList = [
  {
    _id: 'velmora',
    title: 'Apa itu Velmora?',
    content:
      '<p>Permainan dengan karakter milikmu sendiri, lengkap dengan dompet Kova, peta tempat kamu bisa memiliki tanah, dan hadiah untuk mengundang teman. Velmora adalah bagian dari ekosistem Quandrel.</p>',
  },
  {
    _id: 'earning',
    title: 'Bagaimana cara mendapatkan Kova?',
    content:
      '<p>Kova bertambah setiap jam, walaupun aplikasinya tidak dibuka: 0.3ϟ untukmu sendiri dan 0.2ϟ untuk setiap teman yang bergabung lewat undanganmu, setelah identitas kalian berdua diverifikasi. Trelping memasukkannya ke dompetmu.</p>',
  },
  {
    _id: 'trelping',
    title: 'Apa itu Trelping?',
    content:
      '<p>Trelping mengubah Kova yang kamu kumpulkan setiap jam menjadi sKova yang bisa dipakai. Buka <b>Trelping</b> di dompet, lalu ajukan permintaan.</p><p>Kamu bisa memintanya sekali seminggu. Kalau gagal, kamu bisa meminta lagi keesokan harinya dan tidak ada yang hilang. Identitasmu harus sudah diverifikasi.</p>',
  },
  {
    _id: 'kinds',
    title: 'Mengapa jenis Kova begitu banyak?',
    content:
      '<p>Setiap jenis punya asal atau kegunaan sendiri:</p><ul><li><b>sKova</b>: dari Trelping, bisa dikirim ke orang lain.</li><li><b>aKova</b>: hadiah menonton iklan.</li><li><b>cKova</b>: dipakai di seluruh platform, bisa dikirim dan di-tokenize, juga dihasilkan tanahmu.</li><li><b>gKova</b>: untuk permainan.</li><li><b>lKova</b>: untuk tanah.</li><li><b>rKova</b>: hadiah dari tim kami.</li></ul><p>Banyak di antaranya bisa saling ditukar.</p>',
  },
  {
    _id: 'sending',
    title: 'Bagaimana cara mengirim Kova ke teman?',
    content:
      '<p>Buka <b>sKova</b> atau <b>cKova</b> di dompet, masukkan ID temanmu dan jumlahnya, lalu konfirmasi dengan kata sandi. Biaya sekali kirim 1ϟ.</p><p><b>Kiriman tidak bisa dibatalkan</b>, jadi periksa ID-nya sebelum konfirmasi.</p>',
  },
  {
    _id: 'exchange',
    title: 'Bisakah satu jenis Kova ditukar dengan jenis lain?',
    content:
      '<p>Bisa, lewat menu penukaran di dompet. Pilih jenis yang ingin kamu tukar, dan daftar di sebelahnya menunjukkan apa yang bisa kamu dapat. Biayanya tertera sebelum kamu mengonfirmasi.</p><p>Tanpa verifikasi identitas, kamu bisa menukar gKova, cKova, dan Zibu.</p>',
  },
  {
    _id: 'tokenizing',
    title: 'Bagaimana cara memindahkan Kova ke dompet di luar aplikasi?',
    content:
      '<p>Gunakan <b>Tokenizing</b> di dompet. Yang dipakai adalah cKova, jadi tukar dulu jenis lain ke cKova. Setelah itu cKova tidak bisa kembali menjadi sKova.</p><p>Masukkan alamat dompet luarmu dan tunggu sampai terdaftar. Lalu pilih jumlah dalam kelipatan 100ϟ, paling banyak 1,000ϟ per hari. Biayanya 3%.</p><p>Periksa alamatnya baik-baik. Tidak ada yang bisa mengembalikan kiriman ke alamat yang salah.</p>',
  },
  {
    _id: 'attendance',
    title: 'Mengapa saya perlu absen setiap hari?',
    content:
      '<p>Skor kehadiranmu dimulai dari 100 pada absen pertama. Setiap hari berikutnya kamu menekan stempel di halaman kehadiran, skornya naik sedikitnya 2 poin. Makin tinggi skornya, makin banyak yang bisa kamu kirim dalam setahun. Kalau skornya menjadi 0, kamu tidak bisa absen lagi, dan hanya bisa mengirim 50,000ϟ setahun.</p>',
  },
  {
    _id: 'missed',
    title: 'Apa yang terjadi kalau saya lupa absen sehari?',
    content:
      '<p>Skormu berkurang 3 poin. Setelah mencapai 300, skor tidak akan turun di bawah kelipatan seratus terakhirnya karena hari yang terlewat.</p><p>Hari baru dimulai tengah malam UTC, yaitu pukul 7 pagi WIB.</p>',
  },
  {
    _id: 'invite',
    title: 'Bagaimana cara mengundang teman?',
    content:
      '<p>Tekan tombol bagikan di halaman utama atau di atas daftar teman yang kamu undang, lalu kirim pesannya. Di dalamnya ada tautan pribadimu. Akun yang dibuat di peramban tempat tautan itu dibuka dihitung sebagai undanganmu.</p>',
  },
  {
    _id: 'five-friends',
    title: 'Apa yang saya dapat kalau mengundang lima teman?',
    content:
      '<p>Setelah lima teman yang kamu undang memverifikasi identitas mereka, kamu mendapat kupon untuk satu bagian tanah di Orbisfeld. Daftar teman yang diundang menunjukkan siapa yang sudah terverifikasi.</p>',
  },
  {
    _id: 'verification',
    title: 'Mengapa identitas saya perlu diverifikasi?',
    content:
      '<p>Setelah itu kamu bisa memakai bagian lain dari aplikasi ini: Trelping, sKova, tanah, kehadiran, dan daftar teman yang kamu undang. Verifikasi juga memastikan setiap orang hanya punya satu akun, supaya permainannya adil.</p>',
  },
  {
    _id: 'verify-how',
    title: 'Bagaimana cara memverifikasi identitas?',
    content:
      '<p>Konfirmasikan alamat email di profilmu. Lalu tekan <b>KYC Action</b> di halaman utama. Kalau di sana ada lima permata, kumpulkan semuanya lalu tekan.</p><p>Kamu perlu mengambil tiga foto:</p><ul><li>foto dirimu dengan pose yang ditunjukkan aplikasi,</li><li>foto dirimu sambil memegang kartu identitas,</li><li>foto kartu identitas yang semua isinya terbaca jelas.</li></ul><p>Pemeriksaannya bisa memakan waktu sampai 14 hari. Hasilnya kami kirim lewat email.</p>',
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
      '<p>Deretan karakter panjang yang membuktikan bahwa akun itu milikmu. Ponselmu membuatnya saat kamu mendaftar. <b>Jangan tunjukkan kepada siapa pun</b>, termasuk orang yang mengaku dari tim kami: siapa pun yang memilikinya bisa memakai akunmu.</p>',
  },
  {
    _id: 'key-file',
    title: 'Untuk apa file kunci?',
    content:
      '<p>File itu menyimpan kunci pribadimu. Kalau ponselmu hilang, file inilah cara untuk mendapatkan kunci itu kembali, jadi simpan salinannya di tempat lain. Untuk masuk ke akun, kamu tetap perlu kata sandi. Aplikasi akan mengingatkanmu di halaman utama sampai kamu punya salinannya.</p>',
  },
  {
    _id: 'new-phone',
    title: 'Bagaimana kalau saya ganti ponsel?',
    content:
      '<p>Masuk di ponsel baru dengan ID dan kata sandimu. Koin, tanah, dan karaktermu tetap ada. Supaya kunci pribadimu juga ada di ponsel baru, buka profil, tekan <b>Kunci pribadi</b>, lalu pilih file kuncimu.</p>',
  },
  {
    _id: 'password',
    title: 'Bagaimana kalau saya lupa kata sandi?',
    content:
      '<p>Pilih cari kata sandi di halaman masuk. Kami mengirim kode ke alamat email yang sudah kamu konfirmasi, dan dengan kode itu kamu membuat kata sandi baru. Kodenya berlaku 10 menit.</p><p>Jadi konfirmasikan alamat email di profil sebelum kamu membutuhkannya. Tanpa itu, tidak ada yang bisa memberimu kata sandi baru.</p>',
  },
  {
    _id: 'signed-out',
    title: 'Mengapa saya dikeluarkan dari akun?',
    content:
      '<p>Kamu hanya bisa masuk di satu ponsel pada satu waktu. Kalau kamu masuk di ponsel lain, di sini kamu keluar. Kalau itu bukan kamu, masuklah lagi dan segera ganti kata sandimu.</p>',
  },
  {
    _id: 'clock',
    title: 'Mengapa aplikasi meminta saya memeriksa waktu?',
    content:
      '<p>Jam ponselmu tidak boleh meleset lebih dari lima menit. Biarkan ponsel mengatur tanggal dan waktu secara otomatis, lalu buka aplikasinya lagi.</p>',
  },
  {
    _id: 'game-money',
    title: 'Apa itu Dol dan Zibu?',
    content:
      '<p><b>Dol</b> kamu dapatkan dengan bermain. Gunanya untuk membeli rumah dan meningkatkan barang, dan hanya berlaku di dalam permainan.</p><p><b>Zibu</b> dipakai untuk membeli putaran, energi, perbaikan, dan penampilan baru. Zibu dan gKova bisa saling ditukar.</p>',
  },
  {
    _id: 'land',
    title: 'Apa yang saya miliki kalau membeli tanah?',
    content:
      '<p>Bagian dari satu petak di peta Orbisfeld. Itu tidak memberimu hak apa pun atas tempat yang sebenarnya. Kamu membayar dengan lKova, dan setiap bagian yang kamu bayar memberimu kupon untuk satu bagian lagi.</p><p>Setelah identitasmu diverifikasi, satu bagian menghasilkan 0.3 cKova sehari, dibayar seminggu sekali dikurangi biaya 1ϟ. Harganya naik sedikit setiap hari.</p>',
  },
  {
    _id: 'delete',
    title: 'Bagaimana cara menghapus akun?',
    content:
      '<p>Tombolnya ada di bagian bawah profilmu. Setelah itu semua isi akun hilang selamanya: koin, tanah, dan karakter. Kirim dulu yang ingin kamu simpan ke orang lain.</p><p>Ada pertanyaan lain? Tulis ke <a href="mailto:help@velmora.example">help@velmora.example</a>.</p>',
  },
];
