/**
 * The terms of use in Turkish, for the same two names as the English ones. Both names end in the same word,
 * so that the endings after them fit.
 */
export function termsTextTr(termsSelector?: unknown): string {
  // The shared last word matters because Turkish endings follow the final vowel and the possessive
  // form of the word before them. 'uygulaması' takes a linking n, so the template can attach "nı"
  // and get "Velmora uygulamasını" or "Quandrel uygulamasını". A bare 'Velmora' here would produce
  // "Velmoranı", which is not correct Turkish. A third name would have to end in the same word as
  // well. The introduction is free of this rule: it is followed only by the separate word "için",
  // so its two phrases can end differently. Every value other than exactly 'Velmora' selects the
  // second pair.
  const [introduction, name] =
    termsSelector === 'Velmora'
      ? ['Quandrel ekosisteminin bir uygulaması olan Velmora', 'Velmora uygulaması']
      : ['Quandrel ekosistemindeki uygulama ve hizmetler', 'Quandrel uygulaması'];

  // Letters directly after a closing brace are case endings, not typing slips, and a space there
  // would split the word: "nı" marks the object, "nın" the possessor, "nda" the place and "na" the
  // direction. In section 5 the last one gives "Velmora uygulamasına ait değildir". Where the name
  // is the subject or stands before "için", "üzerinden" or "veya", it has no ending, so the right
  // form has to be chosen again when a sentence is reworded. Coin names take their endings after
  // an apostrophe instead, as in "cKova'yı", and the template literal lets that apostrophe stand
  // unescaped.
  return `
<h2>1. Bu koşulların kapsamı</h2>
<p>Bu koşullar ${introduction} için geçerlidir. Koşullar, sizinle Quandrel ekibi (“biz”) arasında bir anlaşmadır. Kabul et düğmesine basıp hesap oluşturarak bunları kabul etmiş olursunuz. Kabul etmiyorsanız lütfen ${name}nı kullanmayın.</p>
<p>Bazı işlevlerin kendi kuralları vardır. Bunlar, işlevi kullandığınız yerde gösterilir. Böyle bir kural bu koşullardan farklıysa o işlev için kural geçerlidir.</p>

<h2>2. ${name}nı kimler kullanabilir</h2>
<ul>
<li>En az 12 yaşında olmalısınız. Ülkenizin yasalarına göre reşit değilseniz anne, baba veya vasinizin izni gerekir.</li>
<li>Her kişinin yalnızca bir hesabı olabilir.</li>
<li>Kendiniz hakkında verdiğiniz bilgiler doğru olmalıdır. Bunların bir kısmı kayıttan sonra değiştirilemez.</li>
</ul>

<h2>3. Kullanıcı adınız, şifreniz ve özel anahtarınız</h2>
<p>${name}ndaki hesabınız bir kullanıcı adından, bir şifreden ve telefonunuzda oluşturulan bir anahtar çiftinden oluşur. Şifrenizi ve özel anahtarınızı kimseyle paylaşmayın: Bunlara sahip olan herkes hesabınızı ve varlıklarınızı kullanabilir.</p>
<p><b>Özel anahtar sunucularımızda saklanmaz. Kaybederseniz onu geri getiremeyiz.</b> Lütfen ${name}nın oluşturduğu anahtar dosyasını yedekleyin ve kopyasını telefonunuzun dışında saklayın. Yeni bir anahtar oluşturabilirsiniz. Bunun için ücret alınabilir ve eski anahtar artık çalışmaz.</p>
<p>Hesabınızı başka birinin kullandığını düşünüyorsanız şifrenizi hemen e-postayla sıfırlayın ve bize yazın.</p>

<h2>4. Katılım</h2>
<p>${name}nda katılımınızı işaretlediğiniz her gün, katılım günü sayılır. İşaretlemediğiniz günler katılım puanınızı düşürür. Puan 0 olursa ${name}nda artık katılım işaretleyemezsiniz. Bir yılda ne kadar transfer yapabileceğinizi de bu puan belirler.</p>

<h2>5. KOVA ve cüzdanınız</h2>
<p>KOVA, Quandrel ekosisteminde kullanılan coin'dir. ${name}ndaki cüzdan onu, her birinin kendi kullanımı olan çeşitli varlık türleri halinde gösterir.</p>
<ul>
<li>KOVA ve varlık türleri para, menkul kıymet, tahvil veya teminat değildir. Bir değerleri olacağını ya da değerlerini koruyacaklarını garanti etmeyiz ve onları geri satın almayız.</li>
<li>Ücretler, sınırlar ve tutar, siz onaylamadan önce gösterilir. Ücretler iade edilmez.</li>
<li><b>Transfer, değişim ve Tokenizing talepleri geri alınamaz.</b> Tokenizing, cKova'yı token olarak uygulama dışındaki bir cüzdana gönderir. Diğer türler önce cKova ile değiştirilir ve cKova yeniden sKova olmaz. Lütfen onaylamadan önce alıcının kullanıcı adını veya cüzdan adresini kontrol edin. Yanlış yere gönderileni geri veremeyiz.</li>
<li>Harici bir cüzdan ${name}na ait değildir. Orada sağlayıcısının koşulları ve ücretleri geçerlidir ve bundan biz sorumlu değiliz.</li>
</ul>
<p>${name} üzerinden aldıklarınızın veya sattıklarınızın vergisi sizin sorumluluğunuzdadır.</p>

<h2>6. Oyun</h2>
<p>${name}ndaki karakterler, eşyalar, binalar, çark hakları ve rütbeler yalnızca oyunda vardır. Onları orada kullanabilirsiniz ama onlar sizin mülkünüz değildir ve paraya çevrilemez. Kutuların, çarkın ve dövüşlerin sonucu rastgeledir. Bunlara harcadıklarınız, sonuç ne olursa olsun geri verilmez.</p>
<p>${name}nın adil kalması ve düzgün çalışması için oyunu, eşyalarını ve fiyatlarını değiştirebiliriz.</p>

<h2>7. Arazi</h2>
<p>${name}nın sunduğu arazi, Orbisfeld haritasındaki bir karenin bir payıdır. Size gerçek arazi, binalar veya o yerdeki başka bir şey üzerinde hak vermez. Satın alma işlemi, siz onayladığınızda kesinleşir.</p>

<h2>8. Kimlik doğrulama</h2>
<p>${name}nın tüm işlevlerini kullanabilmek için önce kimliğinizi doğrulamanız gerekir (KYC). Böylece örneğin arazi, günlük katılım ve saat başına kazandıklarınızı sKova yapan Trelping açılır. Bunun için ${name} sizden kendi fotoğraflarınızı ve kimlik belgenizin fotoğraflarını ister. Lütfen yalnızca kendi belgenizi kullanın ve ekrandaki adımları izleyin. Bir başvuruyu reddedebilir, yeni fotoğraflar isteyebilir veya sizi daha sonra yeniden doğrulayabiliriz. Doğrulamayı tekrarlamak ücretli olabilir. Ücret, siz kabul etmeden önce gösterilir.</p>

<h2>9. Ödüller, reklamlar ve davetler</h2>
<p>${name} katılım, reklam izleme, iş ortaklarının görevlerini tamamlama veya başkalarını davet etme karşılığında size ödül verebilir. Ödüller değişebilir veya sona erebilir ve her ülkede sunulmaz. Ödülün hak edilip edilmediğine bir iş ortağı karar veriyorsa ${name} onun onayı olmadan ödülü veremez. Yalnızca davet edilmek isteyen kişileri davet edin.</p>

<h2>10. Nelere izin verilmez</h2>
<p>${name}nı kullanırken şunları yapmamalısınız:</p>
<ul>
<li>başka birinin kimliğini kullanmak veya birden fazla hesaba sahip olmak;</li>
<li>hesabınızı satmak, kiraya vermek veya ödünç vermek;</li>
<li>avantaj sağlamak için programlardan, uygulamanın değiştirilmiş sürümlerinden, yanlış ayarlanmış bir saatten veya uygulamanın hatalarından yararlanmak;</li>
<li>hizmetlerimize saldırmak, onları aşırı yüklemek veya başkalarının verilerine ulaşmaya çalışmak;</li>
<li>başkalarını aldatmak, tehdit etmek veya rahatsız etmek ya da yasaları çiğnemek.</li>
</ul>
<p>Bunları yaparsanız elde edilenleri geri alabilir, ${name}nı kullanmanızı kısıtlayabilir veya hesabınızı kapatabiliriz. Bunun bir yanlışlık olduğunu düşünüyorsanız bize yazabilirsiniz.</p>

<h2>11. Verileriniz</h2>
<p>Hesabınızı yürütmek için ${name} kullanıcı adınızı, e-posta adresinizi, genel anahtarınızı, profilinize girdiklerinizi ve katılım, varlık ve oyun kayıtlarınızı işler. Ayrıca:</p>
<ul>
<li>Kimlik fotoğrafları yalnızca kim olduğunuzu doğrulamaya yarar.</li>
<li>Doğrulanmış telefon numarası tek yönlü şifrelemeyle saklanır ve yalnızca yinelenen hesapları bulmak için kullanılır.</li>
<li>Yaklaşık konumunuz yalnızca arazi haritasını yakınınızda açmaya yarar. Harici bir hizmet bunu internet adresinizden bulur.</li>
<li>Bildirimler telefonunuza gönderilir. Onları ayarlardan kapatabilirsiniz.</li>
</ul>
<p>${name}nın diğer kullanıcıları kullanıcı adınızı, sıralamalardaki yerinizi ve sizinle aralarındaki transferleri görebilir. Sizi davet eden kişi ayrıca etkin ve doğrulanmış olup olmadığınızı görür. Verilerinizi satmayız. Hakkınızda hangi bilgileri tuttuğumuzu sorabilir ve bunların düzeltilmesini isteyebilirsiniz.</p>

<h2>12. Güncellemeler ve kesintiler</h2>
<p>${name} için internet bağlantısı ve saati doğru olan bir telefon gerekir. Devam etmeden önce bir güncelleme yüklemenizi isteyebiliriz. Hizmetler bakım veya arıza nedeniyle kesintiye uğrayabilir ve her zaman kullanılabilir olacaklarına söz veremeyiz.</p>

<h2>13. Sorumluluğumuz</h2>
<p>${name}nı özenle, ancak olduğu gibi sunarız. Kaybedilen veya paylaşılan bir şifre ya da özel anahtar, onayladığınız yanlış bilgiler, kullanıcılar arasındaki anlaşmalar veya ${name}nın yönlendirdiği başkalarına ait hizmetler yüzünden doğan kayıplardan sorumlu değiliz. Bu koşullardaki hiçbir şey, ülkenizin yasalarının size tanıdığı ve vazgeçilemeyen hakları ya da kasıt veya ağır ihmal durumundaki sorumluluğumuzu sınırlamaz.</p>

<h2>14. Hesabınızı silme</h2>
<p>Hesabınızı ${name}nda silebilirsiniz. Hesap o zaman varlıklarınız, eşyalarınız ve arazilerinizle birlikte kalıcı olarak silinir ve hiçbiri geri alınamaz. Lütfen saklamak istediklerinizi önceden transfer edin. Yalnızca yasaların gerektirdiklerini ve başkalarına da ait olan transfer kayıtlarını saklarız.</p>

<h2>15. Bu koşulların değişmesi</h2>
<p>${name} veya yasalar değiştiğinde bu koşulları değiştirebiliriz. Yeni koşullar uygulamada gösterilir. Kabul etmiyorsanız hesabınızı silebilirsiniz. Tek bir kural geçersiz çıkarsa diğerleri geçerli kalır.</p>

<h2>16. İletişim</h2>
<p>${name} veya bu koşullar hakkında bir sorunuz mu var? <a href="mailto:help@velmora.example">help@velmora.example</a> adresine yazın.</p>
`;
}
