/*
 * Holds the Vietnamese wording of the whitepaper as one constant: two size settings and an ordered
 * list of 22 chapters. Each chapter is an array of blocks read in sequence, where a plain string
 * is a paragraph and an object's keys show its kind: heading, takeaway, numbered point, captioned
 * picture or team list. The first chapter also has a nested array, which groups two strings into a
 * single block. Nothing is computed here, so the numbers of points and the figures in the prose
 * are typed by hand and must be kept consistent by hand. The type-only import lets the compiler
 * check the block shapes and leaves no import at runtime.
 */
import type { WhitepaperText } from '../whitepaperText';

/**
 * Several sentences depend on other entries, so edit them together. Chapter 15 sends readers to
 * chapters 17 and 21, so inserting or moving a chapter before those makes the reference wrong.
 * Chapter 19 says twenty-three people, matching its team entries. The hourly rate of 0.3 recurs:
 * chapter 10 gets 100 × 0.3 = 30 an hour and 30 × 24 = 720 a day, and chapter 22 gets 0.1 for
 * twenty minutes. Chapter 7's "more than a month" comes from 100 points losing 3 a day, which
 * reaches zero on the 34th missed day.
 */
export const vi: WhitepaperText = {
  textSize: 15,
  nameSize: 15,
  chapters: [
    // 1. Preface
    [
      'Mỗi ngày, ai trong chúng ta cũng có hai mươi bốn giờ. Cô y tá ở Lagos có chừng ấy, cậu sinh viên ở Hà Nội cũng vậy, và bác ngư dân ở Na Uy cũng thế. Không ai xin thêm được, và cũng không ai bị bớt đi.',
      [
        'Quandrel bắt đầu từ điều giản dị ấy. ',
        'KOVA, đồng coin của Quandrel, không do máy móc đào lên, cũng không do ngân hàng in ra. Nó lớn dần theo thời gian của những người tham gia.',
      ],
      'Cuốn sách trắng này kể về cách mọi thứ vận hành: coin đến từ đâu, dùng được vào việc gì, và những quy tắc nào áp dụng cho tất cả mọi người. Sách cũng nói rõ KOVA không phải là gì, và những điều không ai có thể hứa với bạn.',
      'Bạn không cần đọc hết một lượt. Chương nào cũng có thể đọc riêng, và danh sách phía trên sẽ đưa bạn đến chương mình muốn.',
    ],

    // 2. Discovery
    [
      'Mọi chuyện bắt đầu từ một câu hỏi mà trẻ con cũng có thể hỏi: thứ gì ai cũng có?',
      'Không phải tiền. Phần lớn tiền đã có chủ từ trước khi chúng ta ra đời. Cũng không phải đất đai, hay một ngôi trường tốt ở gần nhà.',
      'Đến vạch xuất phát cũng chẳng giống nhau. Nơi bạn sinh ra quyết định khá nhiều đến những gì sau này bạn có thể mua.',
      'Nhưng thời gian thì ngày nào cũng đến với mọi nhà, và luôn chia đều. Thời gian còn có ba ưu điểm mà tiền không có:',
      {
        number: 1,
        text: 'Công bằng. Một giờ của ông bộ trưởng dài đúng bằng một giờ của người phục vụ bàn.',
      },
      {
        number: 2,
        text: 'Không tích trữ được. Chẳng ai cất được những giờ của năm ngoái vào két.',
      },
      { number: 3, text: 'Không làm giả được. Không cỗ máy nào sống thay bạn được một ngày.' },
      'Nếu có một đồng coin mang những ưu điểm ấy của thời gian thì sao?',
      'Nhiều đồng coin kỹ thuật số ra đời từ cuộc chạy đua giữa các máy tính. Ai có nhiều máy nhất thì được nhiều coin nhất, còn điện thì tiêu tốn không biết bao nhiêu.',
      'Chúng tôi muốn điều ngược lại: một đồng coin vẫn đến với bạn khi bạn nấu cơm, ngủ hay chờ xe buýt. Muốn vậy, phải trả lời được bốn câu hỏi:',
      {
        number: 1,
        text: 'Làm sao để đếm con người, chứ không phải đếm điện thoại hay tài khoản?',
      },
      { number: 2, text: 'Làm sao để coin ở lại với người đã kiếm ra nó?' },
      { number: 3, text: 'Có coin rồi thì dùng vào việc gì?' },
      { number: 4, text: 'Ai sẽ giúp những người mới đến?' },
      'Các chương sau là câu trả lời của chúng tôi. Nói ngắn gọn nhất thì thế này:',
      { takeaway: 'Mỗi người một tài khoản, và thời gian chia đều cho tất cả.' },
      'Nghe đơn giản quá ư? Thế thì tốt. Quy tắc nào ai cũng nhớ được thì ai cũng kiểm tra được.',
    ],

    // 3. Human
    [
      { heading: 'Con người không chỉ là số tiền họ kiếm được' },
      'Một giờ bạn ngồi nghe bạn bè tâm sự không được ghi trên bảng lương nào cả. Bát cháo bạn mang sang cho người hàng xóm bị ốm cũng vậy. Thế nhưng chẳng ai muốn sống ở một nơi không có những giờ phút như thế.',
      { heading: 'Con người tin người mình quen' },
      'Ở làng quê, ai mượn cái thang thì cả xóm đều biết. Trên mạng, một người có thể giả làm cả nghìn người, nên lời hứa chẳng nặng là bao. Muốn tin nhau, trước hết phải biết bên kia là người thật.',
      { heading: 'Con người thích chơi' },
      'Chúng ta học qua trò chơi từ rất lâu trước khi biết đếm. Vì thế, ở trung tâm của Velmora là một trò chơi chứ không phải một bảng giá.',
      'Bạn chơi bằng nhân vật của riêng mình: chọn quần áo, cho nhân vật tập luyện, mua ngôi nhà đẹp hơn và thi tài với người khác. Những phần còn lại của ứng dụng luôn ở đó khi bạn cần.',
      { takeaway: 'Đồng coin dành cho con người phải bắt đầu từ con người.' },
      'Vì vậy, KOVA không hỏi bạn giàu đến đâu hay máy tính của bạn nhanh cỡ nào. KOVA chỉ hỏi bạn có ở đây không.',
      { takeaway: 'Và phải để con người được tự do.' },
      'Không ai bắt buộc phải chơi, phải mời bạn bè hay phải mua đất. Những giờ bạn đóng ứng dụng vẫn được tính. Chúng tôi chỉ mong mỗi ngày bạn điểm danh một lần, và việc đó chỉ cần một cú chạm.',
    ],

    // 4. Quandrel, a solution for humanity
    [
      'Quandrel là tên gọi chung của tất cả những gì đã lớn lên quanh KOVA: trò chơi và ví trong Velmora, bản đồ đất Orbisfeld, và những ứng dụng khác dùng chung một tài khoản.',
      'Bạn chỉ cần đăng ký một lần. Từ đó, bạn có ID, mật khẩu và một cặp khóa của riêng mình. Chính điện thoại của bạn tạo ra cặp khóa, và khóa cá nhân không được lưu trên máy chủ của chúng tôi. Nhờ vậy khóa chỉ thuộc về bạn, nhưng nếu bạn làm mất thì chúng tôi cũng không khôi phục được. Bạn nhớ giữ một bản sao nhé.',
      'Đây có phải là giải pháp cho nhân loại không? Nó không chữa được bệnh, cũng không chấm dứt được chiến tranh. Nhưng ít ra cũng có một thứ bắt đầu như nhau với mọi người, dù họ sống ở đâu và có gì trong tay. Chúng tôi nghĩ điều đó đáng để thử.',
    ],

    // 5. Quandrel economic model
    [
      { heading: 'Coin đến từ đâu' },
      'KOVA được tính theo giờ. Ban đầu, mỗi giờ trôi qua mang lại 0.6ϟ cho chính bạn và 0.4ϟ cho người đã giới thiệu bạn. Cộng lại là một coin mỗi giờ, 24 coin mỗi ngày. ϟ là ký hiệu của KOVA.',
      'Ngày 10 tháng 10 năm 2021, cả hai phần đều giảm một nửa. Từ đó, mỗi giờ bạn nhận 0.3ϟ cho mình, và thêm 0.2ϟ nhờ mỗi người tham gia qua lời mời của bạn, khi cả hai đã xác minh danh tính.',
      { heading: 'Vì sao người giới thiệu cũng có phần' },
      'Phải có ai đó giải thích mọi thứ, giúp những bước đầu tiên và trả lời câu hỏi lúc đêm muộn. Ở Quandrel, đó là người giới thiệu. Phần họ nhận là lời cảm ơn, và không hề lấy bớt phần của bạn.',
      { heading: 'Khi nào thì tiêu được' },
      'Số coin cộng theo giờ gọi là fKOVA, tức KOVA đang bay. Bạn thấy nó tăng lên, nhưng chưa tiêu được.',
      'Trelping đưa nó xuống mặt đất: fKOVA trở thành sKova, và bạn có thể gửi sKova cho người khác. Mỗi tuần bạn được yêu cầu một lần. Trước đó bạn cần xác minh danh tính, để chắc chắn rằng đằng sau những giờ ấy là một người thật.',
      { heading: 'Một ngày của ai cũng như nhau' },
      { picture: 'day', caption: 'Một ngày, chia đều cho tất cả' },
      'Những chấm tròn quanh đồng coin là các giờ trong một ngày. Bắt đầu đếm từ ai trong bốn người thì cũng đủ hai mươi bốn. Nhưng coin nằm im trong ngăn kéo thì chẳng giúp được ai. Nó chỉ sống khi được trao đi.',
      { picture: 'cycle', caption: 'Thời gian thành coin, coin lại thành thời gian' },
      'Hãy đi theo các mũi tên. Thời gian của bạn thành coin. Một hôm, bạn gửi vài coin cho cậu bạn vừa sửa xe đạp giúp mình.',
      'Cậu ấy dùng số coin đó mua một phần đất, hoặc đổi ngoại hình cho nhân vật trong trò chơi.',
      'Còn bạn có một chiếc xe chạy ngon lành, và cả một buổi chiều rảnh rỗi mà lẽ ra phải ngồi sửa xe. Thế là coin lại thành thời gian.',
      'Mỗi lần gửi mất phí 1ϟ, gửi nhiều hay ít cũng vậy. Ứng dụng cho bạn thấy phí trước khi xác nhận.',
      { heading: 'Cả mô hình trong năm câu' },
      { number: 1, text: 'Một giờ mang lại cho ai cũng bằng nhau.' },
      { number: 2, text: 'Người giới thiệu bạn cũng có phần, và bạn không mất gì.' },
      {
        number: 3,
        text: 'Mỗi tuần một lần, Trelping biến số coin đã tích lũy thành coin tiêu được.',
      },
      { number: 4, text: 'Mỗi loại coin có chỗ của nó: ví, trò chơi hoặc đất.' },
      { number: 5, text: 'Coin là để trao đi.' },
    ],

    // 6. A new economy
    [
      'Nhắc đến kinh tế, người ta thường nghĩ tới ngân hàng, giá cả và thuế. Chúng tôi nói về một điều nhỏ hơn: những người làm việc cho nhau và sòng phẳng với nhau một cách vui vẻ. Ai cũng theo năm quy tắc sau:',
      { number: 1, text: 'Trả thêm tiền thì coin cũng không đến nhanh hơn.' },
      { number: 2, text: 'Ai điểm danh đều đặn thì được gửi nhiều hơn.' },
      { number: 3, text: 'Loại coin nào cũng có công dụng riêng.' },
      { number: 4, text: 'Chi phí luôn hiện ra trước khi bạn xác nhận, không phải sau đó.' },
      { number: 5, text: 'Việc đã xác nhận thì không ai rút lại được.' },
      'Quy tắc thứ ba có thể khiến bạn thắc mắc: sao không dùng một loại coin cho tất cả? Hãy nghĩ đến gia đình chia tiền vào ba phong bì: tiền nhà, tiền đi chơi, tiền quà vặt. Không có phong bì cũng chẳng sao, nhưng có thì dễ chi tiêu hơn.',
      'Trong ví, các phong bì ấy là lKova dùng cho đất, gKova dùng cho trò chơi và cKova dùng trên toàn nền tảng. Bạn bỏ coin vào đó bằng cách quy đổi, mỗi lần mất phí 1ϟ. Riêng gKova và Zibu, thứ dùng để mua lượt quay và sửa đồ, thì đổi qua lại miễn phí.',
      'Một sKova đổi được bao nhiêu cKova là tùy quốc gia của bạn: từ một đến năm. Con số hiện ra trước khi bạn quyết định. cKova không đổi ngược lại thành sKova được, nên chỉ nên đổi vừa đủ dùng.',
      'Dol thì đứng riêng. Bạn kiếm Dol khi chơi, dùng nó để mua nhà và nâng cấp vật phẩm, và nó không bao giờ rời khỏi trò chơi. Người chơi giỏi sẽ giàu ở trong đó, và chỉ ở trong đó thôi.',
    ],

    // 7. Raising the possibility
    [
      { number: 1, text: 'Thêm người. Đồng coin mà chỉ hai người dùng thì chỉ là đồ chơi.' },
      'Mỗi khi có thêm một người tham gia, lại thêm một người có thể cần bạn giúp, hoặc có thể giúp bạn. Vì vậy, tài khoản nào cũng có một đường liên kết riêng để chia sẻ. Khi năm người được bạn mời đã xác minh danh tính, bạn còn nhận được một phiếu đổi lấy một phần đất trên Orbisfeld.',
      { number: 2, text: 'Thêm ngày. Niềm tin lớn chậm, và không lớn một mình.' },
      'Điểm chuyên cần bắt đầu từ 100. Mỗi ngày điểm danh, bạn được cộng ít nhất 2 điểm; mỗi ngày bỏ lỡ, bạn bị trừ 3 điểm. Khi đã đạt 300 điểm, những ngày bỏ lỡ không kéo điểm của bạn xuống dưới mốc trăm gần nhất. Điểm cao thì trong một năm bạn được gửi nhiều hơn.',
      'Nếu điểm về 0, bạn không điểm danh được nữa, và mỗi năm chỉ gửi được 50,000ϟ. Nhưng từ 100 điểm, phải bỏ lỡ hơn một tháng mới đến mức đó, nên bạn cứ yên tâm đi nghỉ mà không mang điện thoại.',
    ],

    // 8. Presenting a new way
    [
      'Muốn hiểu một con đường, cách dễ nhất là nhìn người khác đi. Vậy hãy theo chân Linh, một nhân vật do chúng tôi nghĩ ra, trong những tuần đầu tiên.',
      'Linh nhận được tin nhắn kèm đường liên kết từ chị họ. Cô chọn ID và mật khẩu, rồi điện thoại tạo khóa cho cô. Cô chép thêm một bản tệp khóa vào máy tính ở nhà. Từ giờ phút đó cô bắt đầu có KOVA, nhưng gần như không để ý: nhân vật của cô vừa thua trận đầu tiên, và cô quyết thắng trận sau.',
      {
        number: 1,
        text: 'Tuần đầu, cô chơi và xác nhận địa chỉ email trong trang hồ sơ.',
      },
      {
        number: 2,
        text: 'Tuần thứ hai, cô xác minh danh tính. Có một bức ảnh phải làm theo động tác trên màn hình, và cậu em trai đứng cạnh cười nhiều đến nỗi lần thứ ba cô mới chụp xong.',
      },
      {
        number: 3,
        text: 'Rồi cô chờ, lâu nhất là 14 ngày. Khi có kết quả, cô yêu cầu lần Trelping đầu tiên. 5ϟ đầu tiên cô gửi cho chị họ, kèm lời nhắn “Cảm ơn chị!”.',
      },
      'Tất cả chỉ có vậy. Không khóa học nào phải theo, không hợp đồng nào phải ký, cũng chẳng có gì phải mua.',
    ],

    // 9. The beauty of time
    [
      'Một giờ ở phòng khám răng thì dài. Một giờ với người bạn cũ thì trà chưa kịp nguội đã hết. Đồng hồ đếm hai giờ ấy như nhau, và KOVA cũng vậy.',
      { picture: 'time', caption: 'Từ lúc mặt trời mọc đến khi trăng lên' },
      'Chúng tôi thích sự thong thả ấy. Bạn có nhìn hay không thì coin vẫn tăng. Vậy nên cứ cất điện thoại vào túi mà ngắm ra ngoài cửa sổ.',
      'Với tất cả chúng ta, ngày mới bắt đầu lúc 0 giờ UTC. Khi đó ở Hà Nội là bảy giờ, người ta đang ăn sáng; ở Seoul mọi người đang trên đường đi làm; còn ở Lima mặt trời vừa lặn. Cùng một khoảnh khắc, lịch của tất cả cùng sang ngày mới.',
      {
        takeaway:
          'Dùng một giờ vào việc gì là tùy mỗi người. Nhưng có được một giờ ấy thì ai cũng như ai.',
      },
    ],

    // 10. Total amount of KOVA
    [
      'Có tất cả bao nhiêu KOVA? Ngay từ đầu đã không có con số cố định nào. Càng nhiều người tham gia và tham gia càng lâu, tổng lượng càng tăng.',
      { picture: 'total', caption: 'Thêm người, thêm giờ, thêm coin' },
      'Bạn có thể tự tính ra giấy. Một trăm người mỗi giờ kiếm được 30ϟ cho chính họ, tức 720ϟ mỗi ngày. Nếu ai trong số họ cũng có người giới thiệu thì những người giới thiệu nhận thêm 20ϟ mỗi giờ.',
      'Trước ngày 10 tháng 10 năm 2021, các con số này gấp đôi. Số coin đã có từ trước ngày đó vẫn giữ nguyên.',
      'Mười năm nữa sẽ có bao nhiêu thì không ai biết, chúng tôi cũng không. Hãy cẩn thận với người nào nói chắc cho bạn một con số.',
    ],

    // 11. The absolute principle: one person, one account
    [
      'Đã tính theo giờ thì mỗi người chỉ được tính một lần. Ai có mười tài khoản thì một ngày của họ dài 240 giờ, và như thế là bất công với tất cả những người chỉ có 24 giờ.',
      { picture: 'oneAccount', caption: 'Một người, một tài khoản' },
      'Vì vậy chúng tôi cần biết bạn đúng là bạn. Để xác minh, bạn chụp ba bức ảnh:',
      {
        number: 1,
        text: 'ảnh bạn làm theo động tác mà ứng dụng đưa ra, để không ai dùng được ảnh cũ;',
      },
      { number: 2, text: 'ảnh bạn cầm giấy tờ tùy thân trên tay;' },
      { number: 3, text: 'ảnh giấy tờ tùy thân, mọi thông tin đều đọc được rõ.' },
      'Chúng tôi xét lần lượt mỗi nước một người, hết một vòng thì quay lại nước đầu tiên. Nhờ vậy, không ai phải đợi đến khi xét xong cả một nước đông dân.',
      'Thông tin của bạn chỉ dùng để xác minh bạn là ai. Nếu phát hiện danh tính bị đánh cắp hoặc một người có nhiều tài khoản, tài khoản sẽ bị hạn chế ngay. Quy tắc này không có ngoại lệ.',
    ],

    // 12. Ways to use KOVA
    [
      'Coin tốt là coin dùng được. Hiện giờ bạn có những cách sau:',
      { picture: 'uses', caption: 'Một đồng coin, nhiều con đường' },
      {
        number: 1,
        text: 'Gửi đi. sKova và cKova gửi được cho người dùng khác: để cảm ơn, để mừng sinh nhật, hay để góp tiền chiếc pizza ăn chung.',
      },
      {
        number: 2,
        text: 'Mua đất. Mỗi ô đất trên Orbisfeld có 4,096 phần, và giá mỗi phần tăng 1ϟ mỗi ngày.',
      },
      {
        number: 3,
        text: 'Chơi. gKova đổi thành Zibu, và Zibu dùng để mua lượt quay, năng lượng, sửa đồ và đổi ngoại hình.',
      },
      { number: 4, text: 'Quy đổi. Ví cho bạn biết loại nào đổi được sang loại nào.' },
      {
        number: 5,
        text: 'Mang ra ngoài. Tokenizing gửi cKova đến ví của chính bạn ở ngoài ứng dụng: theo bội số của 100ϟ, nhiều nhất 1,000ϟ mỗi ngày, trong đó 3% là phí.',
      },
      'Còn hộp quà trong hình? Đó là số KOVA bạn được tặng thêm: aKova khi xem quảng cáo, và rKova khi đội ngũ của chúng tôi muốn cảm ơn bạn.',
    ],

    // 13. Quandrel program
    [
      'Quandrel không phải là một ứng dụng mà là nhiều dịch vụ. Tất cả dùng chung một tài khoản, nên bạn không phải đăng ký lại từ đầu.',
      { heading: 'Velmora' },
      'Chính là ứng dụng bạn đang dùng để đọc những dòng này. Ở giữa là trò chơi, xung quanh là ví, lịch điểm danh và danh sách những người bạn đã mời.',
      { heading: 'Orbisfeld' },
      'Bản đồ thế giới chia thành 1,024 cột và 1,024 hàng. Bạn có thể sở hữu các phần của mỗi ô. Điều đó không cho bạn quyền gì với địa điểm có thật, nhưng thấy quê mình mang màu của mình thì cũng vui.',
      { heading: 'Gestaro' },
      'Dịch vụ xác minh danh tính. Nhờ đó, đằng sau mỗi tài khoản là đúng một người.',
      { heading: 'Dorvik' },
      'Một ứng dụng khác, có đồng coin riêng. Trong ví, bạn thấy số coin ấy nằm cạnh các loại KOVA.',
    ],

    // 14. Human footsteps
    [
      'Trên bãi biển, nhìn dấu chân là biết có người đã đi qua. Trong ứng dụng thì thường không thấy được. Chúng tôi thích bãi biển hơn.',
      { picture: 'footsteps', caption: 'Từng ngày, từng bước' },
      'Vì thế, mỗi ngày bạn điểm danh đều để lại một dấu trên lịch. Sau một năm, những dấu ấy nối thành con đường, với vài chỗ trống vì bạn ốm, vì đang yêu, hay đơn giản là quá bận.',
      'Những chỗ trống cũng là một phần của con đường. Một chương trình máy tính sẽ không bao giờ quên ngày nào. Con người thì có lúc quên, rồi lại quay về.',
    ],

    // 15. Quandrel movement
    [
      'Hiếm ai tham gia một phong trào chỉ vì thấy tấm áp phích. Người ta đến vì có người mình tin bảo: “Xem cái này đi.”',
      'Ở Quandrel, đó là người giới thiệu, và đây không phải là cái tên cho có. Người giới thiệu quen biết người mình mời. Nếu bạn muốn làm việc này, chúng tôi có ba điều mong bạn nhớ:',
      { number: 1, text: 'Chỉ mời những ai muốn được mời.' },
      { number: 2, text: 'Hãy nói cả về những giới hạn. Chúng nằm ở chương 17 và 21.' },
      { number: 3, text: 'Hãy ở bên họ trong những ngày đầu. Đó là lúc họ có nhiều câu hỏi.' },
      'Trong ứng dụng có danh sách tất cả những người bạn đã mời, cùng số coin bạn có thêm nhờ họ. Biết đâu trong đó có một cái tên mà lâu rồi bạn chưa hỏi thăm.',
    ],

    // 16. We are human
    [
      'Con người hay quên mật khẩu. Chúng ta đánh mất điện thoại, và gõ số 7 vào chỗ lẽ ra là số 1. Chúng tôi biết, vì chính chúng tôi cũng vậy.',
      'Việc gì giúp được, chúng tôi giúp. Với mã gửi qua email, bạn đặt được mật khẩu mới. Với tệp khóa, bạn lấy lại được khóa trên điện thoại mới. Trelping không thành công thì hôm sau bạn yêu cầu lại, và không mất gì cả.',
      'Việc gì không giúp được, chúng tôi nói trước chứ không đợi đến sau. Coin gửi nhầm ID, khóa không có bản sao, tài khoản đã xóa: không ai lấy lại được. Vì thế, ở những chỗ như vậy ứng dụng sẽ hỏi lại một lần nữa, dù bạn đang vội.',
      { takeaway: 'Máy móc phải kiên nhẫn với con người, chứ không phải ngược lại.' },
    ],

    // 17. Quandrel restrictions
    [
      'Có một số giới hạn, và bạn nên biết trước khi lên kế hoạch:',
      { number: 1, text: 'Bạn phải từ 12 tuổi trở lên.' },
      {
        number: 2,
        text: 'Trelping, sKova, đất, lời mời và điểm danh hằng ngày chỉ dành cho người dùng đã xác minh danh tính.',
      },
      {
        number: 3,
        text: 'Trong một năm, bạn gửi được nhiều nhất 500,000ϟ. Từ 300 điểm chuyên cần trở lên, mức này là 700,000ϟ.',
      },
      { number: 4, text: 'Mỗi tuần chỉ có một lần Trelping.' },
      {
        number: 5,
        text: 'Mỗi lúc bạn chỉ đăng nhập được trên một điện thoại. Khi bạn đăng nhập ở máy thứ hai, máy thứ nhất sẽ bị đăng xuất.',
      },
      'Cũng có những việc bị cấm: dùng danh tính của người khác, có nhiều tài khoản, bán hoặc cho mượn tài khoản, để chương trình máy tính chơi thay. Ai làm vậy có thể mất tài khoản.',
    ],

    // 18. Issuance of KOVA
    [
      'KOVA mới ra đời theo ba cách. Nhìn chữ cái nhỏ đứng trước là bạn biết cách nào:',
      {
        number: 1,
        text: 'f là flying (bay): cộng theo giờ, nhờ thời gian của bạn và của những người bạn đã mời.',
      },
      { number: 2, text: 'a là advertisement (quảng cáo): nhận được khi xem quảng cáo.' },
      { number: 3, text: 'r là reward (phần thưởng): do đội ngũ Quandrel trao tặng.' },
      'Những loại khác có được khi Trelping hoặc quy đổi biến loại này thành loại kia. Riêng cKova còn đến từ đất: mỗi phần đất trên Orbisfeld mang lại một ít mỗi ngày cho chủ đã xác minh danh tính.',
      'Ngoài ra còn có phiếu, hay coupon. Phiếu không phải là coin: mỗi phiếu đổi được một phần đất trên Orbisfeld, dù hôm đó giá là bao nhiêu.',
      'Bạn sẽ không tìm thấy nút nào bán KOVA lấy tiền. Không có nút như vậy.',
    ],

    // 19. Team
    [
      'Phải có rất nhiều bàn tay thì mọi thứ mới chạy được. Hai mươi ba người trong chương này đều do chúng tôi nghĩ ra, từ tên, khuôn mặt đến công việc. Nhưng những việc họ đại diện thì có thật.',
      {
        team: [
          { portrait: 'alma', name: 'Alma', role: 'Lo chuyện chung' },
          { portrait: 'bruno', name: 'Bruno', role: 'Ví' },
          { portrait: 'chiara', name: 'Chiara', role: 'Nhân vật' },
          { portrait: 'daniel', name: 'Daniel', role: 'Android' },
          { portrait: 'elif', name: 'Elif', role: 'Xác minh danh tính' },
          { portrait: 'femi', name: 'Femi', role: 'Đối tác' },
          { portrait: 'greta', name: 'Greta', role: 'Kế toán và thuế' },
          { portrait: 'hana', name: 'Hana', role: 'Dịch thuật' },
          { portrait: 'ivan', name: 'Ivan', role: 'Máy chủ' },
          { portrait: 'jamal', name: 'Jamal', role: 'Thi đấu, xếp hạng' },
          { portrait: 'keiko', name: 'Keiko', role: 'Hoạt hình' },
          { portrait: 'liam', name: 'Liam', role: 'Bản đồ đất' },
          { portrait: 'mina', name: 'Mina', role: 'Trả lời thư' },
          { portrait: 'noor', name: 'Noor', role: 'Bảo mật' },
          { portrait: 'oskar', name: 'Oskar', role: 'Pháp lý' },
          { portrait: 'priya', name: 'Priya', role: 'Trelping' },
          { portrait: 'rafael', name: 'Rafael', role: 'Âm thanh' },
          { portrait: 'rosa', name: 'Rosa', role: 'Tìm lỗi' },
          { portrait: 'samuel', name: 'Samuel', role: 'Cộng đồng' },
          { portrait: 'thandi', name: 'Thandi', role: 'Giao diện' },
          { portrait: 'uma', name: 'Uma', role: 'Sự kiện' },
          { portrait: 'viktor', name: 'Viktor', role: 'Dữ liệu' },
          { portrait: 'wen', name: 'Wen', role: 'Vòng quay, cà phê' },
        ],
      },
      'Cả nhóm dùng chung một địa chỉ: help@velmora.example.',
    ],

    // 20. Timeline
    [
      'Có bốn chặng, và ba chặng đã ở phía sau bạn:',
      { picture: 'timeline', caption: 'Con đường đã đi' },
      {
        number: 1,
        text: 'Ngày 1 tháng 6 năm 2021. Một phần đất trên Orbisfeld có giá 2,000ϟ. Từ đó, giá tăng 1ϟ mỗi ngày.',
      },
      {
        number: 2,
        text: 'Ngày 10 tháng 10 năm 2021. Kể từ ngày này, mỗi giờ chỉ còn mang lại một nửa số KOVA.',
      },
      {
        number: 3,
        text: 'Ngày bạn tham gia. Dòng thời gian của riêng bạn bắt đầu từ đây, và trang hồ sơ ghi lại ngày ấy.',
      },
      {
        number: 4,
        text: 'Ngày mai. Làm xong rồi chúng tôi mới công bố, nên ở đây không ghi ngày nào cả.',
      },
    ],

    // 21. Exemption from liability
    [
      'Đây là chương kém thú vị nhất. Dù vậy, hãy đọc nó trước khi bạn quyết định bất cứ điều gì.',
      {
        number: 1,
        text: 'Giá trị của KOVA không được bảo đảm, dù hôm nay hay sau này. KOVA không phải là tiền, và không loại KOVA nào là trái phiếu, chứng khoán hay tài sản thế chấp.',
      },
      {
        number: 2,
        text: 'Những gì đã gửi thì không lấy lại được. Hãy kiểm tra ID hoặc địa chỉ trước khi xác nhận.',
      },
      {
        number: 3,
        text: 'Ví ở ngoài ứng dụng không phải của chúng tôi. Chúng tôi không chịu trách nhiệm về phí hay sự cố của ví đó.',
      },
      {
        number: 4,
        text: 'Giao dịch riêng giữa người dùng là việc của họ. Chúng tôi không tham gia, không phân xử tranh chấp và không bồi thường tổn thất.',
      },
      {
        number: 5,
        text: 'Đất trên Orbisfeld là một phần của ô trên bản đồ. Nó không cho bạn quyền gì với địa điểm có thật.',
      },
      'Cuốn sách trắng này để giải thích, không phải là hợp đồng. Những gì ràng buộc giữa bạn và chúng tôi nằm trong điều khoản sử dụng.',
    ],

    // 22. Epilogue
    [
      'Nếu đã đọc hết, bạn mất chừng hai mươi phút. Trong lúc đó bạn đã kiếm được 0.1ϟ.',
      'Mong rằng với bạn, hai mươi phút ấy đáng giá hơn thế. Giờ thì cất điện thoại đi một lúc nhé. Ai đó ở gần bạn hôm nay cũng có hai mươi bốn giờ, và có lẽ muốn dành một giờ bên bạn.',
      { takeaway: 'Thời gian rất quý. Cảm ơn bạn đã dành thời gian cho chúng tôi.' },
    ],
  ],
};
