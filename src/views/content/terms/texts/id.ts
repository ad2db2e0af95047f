/** The terms of use in Indonesian, for the same two names as the English ones. */
export function termsTextId(termsSelector?: unknown): string {
  // The argument is compared once, with strict equality, and is never inserted into the text
  // itself. Because it is typed unknown and optional, a missing value, a number or a differently
  // cased string raises no error and falls to the second pair: termsTextId() and
  // termsTextId('velmora') both give the Quandrel wording. The pair is destructured by position,
  // so the long phrase has to stay first and the short name second. The phrase is written to fit
  // in the middle of a sentence, which is why 'aplikasi dan layanan' starts in lower case and
  // neither phrase ends with a full stop.
  const [introduction, name] =
    termsSelector === 'Velmora'
      ? ['Velmora, sebuah aplikasi dalam ekosistem Quandrel', 'Velmora']
      : ['aplikasi dan layanan dalam ekosistem Quandrel', 'Quandrel'];

  // The result is an HTML fragment with hand-numbered headings, so inserting or removing a section
  // means renumbering those after it. The introduction is used once, in section 1; everywhere else
  // the short name stands alone. Indonesian adds no endings to it, and it opens sentences, as in
  // section 4, so both names need their capital letter. Some rules are stated more than once and
  // have to change together: the limit of one account appears in sections 2 and 10, and section 11
  // explains the stored phone number by it. The contact address also occurs twice, as link target
  // and as visible text.
  return `
<h2>1. Cakupan syarat ini</h2>
<p>Syarat ini berlaku untuk penggunaan ${introduction}. Syarat ini merupakan perjanjian antara Anda dan tim Quandrel ("kami"). Dengan menekan Terima dan membuat akun, Anda menyetujuinya. Jika tidak setuju, mohon jangan gunakan ${name}.</p>
<p>Beberapa fitur memiliki aturan sendiri, yang ditampilkan di tempat Anda menggunakannya. Jika aturan itu berbeda dari syarat ini, aturan itulah yang berlaku untuk fitur tersebut.</p>

<h2>2. Siapa yang boleh menggunakan ${name}</h2>
<ul>
<li>Anda harus berusia minimal 12 tahun. Jika menurut hukum negara Anda masih di bawah umur, Anda memerlukan izin orang tua atau wali.</li>
<li>Setiap orang hanya boleh memiliki satu akun.</li>
<li>Data diri yang Anda berikan kepada kami harus benar. Sebagian data tidak dapat diubah setelah pendaftaran.</li>
</ul>

<h2>3. ID, kata sandi, dan kunci pribadi Anda</h2>
<p>Akun Anda di ${name} terdiri atas ID, kata sandi, dan sepasang kunci yang dibuat di ponsel Anda. Rahasiakan kata sandi dan kunci pribadi: siapa pun yang memilikinya dapat menggunakan akun dan aset Anda.</p>
<p><b>Kunci pribadi tidak disimpan di server kami. Jika hilang, kami tidak dapat memulihkannya.</b> Mohon cadangkan file kunci yang dibuat ${name} dan simpan salinannya di luar ponsel Anda. Anda dapat meminta kunci baru. Hal ini mungkin dikenai biaya, dan kunci lama tidak berlaku lagi.</p>
<p>Jika Anda menduga orang lain menggunakan akun Anda, segera atur ulang kata sandi lewat email dan hubungi kami.</p>

<h2>4. Absensi</h2>
<p>${name} mencatat satu hari absensi ketika Anda melakukan absensi. Hari tanpa absensi menurunkan skor absensi Anda. Jika skor menjadi 0, ${name} tidak menerima absensi lagi. Skor ini juga menentukan berapa banyak yang dapat Anda transfer dalam setahun.</p>

<h2>5. KOVA dan dompet Anda</h2>
<p>KOVA adalah koin ekosistem Quandrel. Dompet di ${name} menampilkannya dalam beberapa jenis aset, masing-masing dengan kegunaannya sendiri.</p>
<ul>
<li>KOVA dan jenis-jenis asetnya bukan uang, efek, obligasi, ataupun agunan. Kami tidak menjamin bahwa nilainya ada atau bertahan, dan kami tidak membelinya kembali.</li>
<li>Biaya, batas, dan jumlahnya ditampilkan sebelum Anda mengonfirmasi. Biaya tidak dikembalikan.</li>
<li><b>Transfer, penukaran, atau permintaan Tokenizing tidak dapat dibatalkan.</b> Tokenizing mengirim cKova sebagai token ke dompet di luar aplikasi. Jenis lain ditukar dulu menjadi cKova, dan cKova tidak bisa kembali menjadi sKova. Mohon periksa ID penerima atau alamat dompet sebelum mengonfirmasi. Kami tidak dapat mengembalikan apa yang terkirim ke tujuan yang salah.</li>
<li>Dompet luar bukan bagian dari ${name}. Di sana berlaku syarat dan biaya penyedianya, dan kami tidak bertanggung jawab atasnya.</li>
</ul>
<p>Pajak atas apa yang Anda terima atau jual melalui ${name} menjadi tanggung jawab Anda sendiri.</p>

<h2>6. Permainan</h2>
<p>Karakter, item, bangunan, putaran, dan peringkat di ${name} hanya ada di dalam permainan. Anda boleh menggunakannya di sana, tetapi semuanya bukan milik Anda dan tidak dapat diuangkan. Kotak, putaran, dan pertarungan memberikan hasil acak. Apa yang Anda keluarkan untuk itu tidak dikembalikan, apa pun hasilnya.</p>
<p>Kami dapat mengubah permainan, item, dan harganya agar permainan tetap adil dan berjalan dengan baik.</p>

<h2>7. Tanah</h2>
<p>Tanah yang ditawarkan ${name} adalah bagian dari sebuah petak di peta Orbisfeld. Tanah ini tidak memberi Anda hak atas tanah sungguhan, bangunan, atau apa pun di tempat itu. Pembelian bersifat final setelah Anda mengonfirmasinya.</p>

<h2>8. Verifikasi identitas</h2>
<p>Sebelum dapat menggunakan semua fitur ${name}, Anda harus memverifikasi identitas (KYC). Setelah itu terbuka misalnya tanah, absensi harian, dan Trelping, yang mengubah hasil Anda per jam menjadi sKova. Untuk itu, ${name} meminta foto diri dan foto dokumen identitas Anda. Mohon gunakan hanya dokumen Anda sendiri dan ikuti langkah-langkah di layar. Kami dapat menolak pengajuan, meminta foto baru, atau memverifikasi Anda lagi di kemudian hari. Mengulang verifikasi mungkin dikenai biaya, yang ditampilkan sebelum Anda menyetujuinya.</p>

<h2>9. Hadiah, iklan, dan undangan</h2>
<p>${name} dapat memberi Anda hadiah karena absensi, menonton iklan, menyelesaikan misi mitra, atau mengundang orang lain. Hadiah dapat berubah atau berakhir, dan tidak tersedia di semua negara. Jika mitra yang menentukan apakah suatu hadiah layak diberikan, ${name} tidak dapat memberikannya tanpa konfirmasi mitra itu. Undanglah hanya orang yang memang ingin diundang.</p>

<h2>10. Hal yang dilarang</h2>
<p>Saat menggunakan ${name}, Anda dilarang:</p>
<ul>
<li>menggunakan identitas orang lain, atau memiliki lebih dari satu akun;</li>
<li>menjual, menyewakan, atau meminjamkan akun Anda;</li>
<li>menggunakan program, versi aplikasi yang diubah, jam yang salah, atau celah aplikasi untuk memperoleh keuntungan;</li>
<li>menyerang atau membebani layanan kami, atau mencoba mengakses data orang lain;</li>
<li>menipu, mengancam, atau mengganggu orang lain, atau melanggar hukum.</li>
</ul>
<p>Jika Anda melakukannya, kami dapat mengambil kembali apa yang diperoleh, membatasi penggunaan ${name}, atau menutup akun Anda. Anda dapat menghubungi kami jika menurut Anda itu sebuah kekeliruan.</p>

<h2>11. Data Anda</h2>
<p>Untuk menjalankan akun Anda, ${name} memproses ID, alamat email, kunci publik, isi profil, serta catatan absensi, aset, dan permainan Anda. Selain itu:</p>
<ul>
<li>Foto identitas hanya digunakan untuk memastikan siapa Anda.</li>
<li>Nomor telepon yang telah diverifikasi disimpan dengan enkripsi satu arah dan hanya digunakan untuk mendeteksi akun ganda.</li>
<li>Perkiraan lokasi Anda hanya digunakan untuk membuka peta tanah di dekat Anda. Layanan luar menentukannya dari alamat internet Anda.</li>
<li>Notifikasi dikirim ke ponsel Anda. Anda dapat mematikannya di pengaturan.</li>
</ul>
<p>Pengguna ${name} lainnya dapat melihat ID Anda, posisi Anda di peringkat, dan transfer antara Anda dan mereka. Pengundang Anda juga dapat melihat apakah Anda aktif dan terverifikasi. Kami tidak menjual data Anda. Anda dapat menanyakan data apa yang kami simpan tentang Anda dan meminta agar data itu diperbaiki.</p>

<h2>12. Pembaruan dan gangguan</h2>
<p>${name} memerlukan koneksi internet dan ponsel dengan jam yang tepat. Kami dapat meminta Anda memasang pembaruan sebelum melanjutkan. Layanan dapat terhenti karena pemeliharaan atau gangguan, dan kami tidak dapat menjanjikan bahwa layanan selalu tersedia.</p>

<h2>13. Tanggung jawab kami</h2>
<p>Kami menyediakan ${name} dengan saksama, tetapi sebagaimana adanya. Kami tidak bertanggung jawab atas kerugian akibat kata sandi atau kunci pribadi yang hilang atau dibagikan, data salah yang Anda konfirmasi, urusan antarpengguna, atau layanan pihak lain yang dibuka melalui ${name}. Tidak ada dalam syarat ini yang membatasi hak yang diberikan hukum negara Anda dan tidak dapat dilepaskan, ataupun tanggung jawab kami atas kesengajaan atau kelalaian berat.</p>

<h2>14. Menghapus akun Anda</h2>
<p>Anda dapat menghapus akun Anda di ${name}. Akun itu lalu dihapus untuk selamanya, bersama aset, item, dan tanah Anda, dan tidak satu pun dapat dipulihkan. Mohon transfer dahulu apa yang ingin Anda simpan. Kami hanya menyimpan apa yang diwajibkan hukum, serta catatan transfer yang juga milik orang lain.</p>

<h2>15. Perubahan syarat ini</h2>
<p>Kami dapat mengubah syarat ini ketika ${name} atau hukum berubah. Syarat yang baru ditampilkan di aplikasi. Jika tidak menyetujuinya, Anda dapat menghapus akun Anda. Jika salah satu aturan ternyata tidak sah, aturan lainnya tetap berlaku.</p>

<h2>16. Kontak</h2>
<p>Ada pertanyaan tentang ${name} atau syarat ini? Tulis ke <a href="mailto:help@velmora.example">help@velmora.example</a>.</p>
`;
}
