namespace Game;

/// <summary>
/// The shops and partners that distribute the game, by the numbers of the publisher's channel system. Those of the platform's
/// own firm are called by their number alone.
/// </summary>
public enum ChannelName
{
    /// <summary>No channel at all.</summary>
    Unknown = -1,
    /// <summary>The publisher's own.</summary>
    Official = 1000,

    UC = 1001, _360 = 1003, Baidu, XiaoMi, _4399, Oppo, Vivo, Huawei = 1012, Meizu = 1019, YingYongBao = 1041, XiaoQi = 1055,
    Nubia = 1131, UCSingle = 1137, KuaiShou = 1158, HuaWei_Sea = 1182, YiJiaEPSDK = 1199, _233LeYuan = 1208, GuangGaoQuDao = 1238,
    TapTap = 1239, BanHaoZhuanYong = 2000, Host_2003 = 2003, HaoYouKuaiBao_AD, KuaiShou_AD, Host_2006, Sigmob_AD, Mintegral_AD,
    MoMoYu_AD = 2009, KuKuPao_AD, _233_AD, KuaiShou_EPSDK, Host_2013, Sigmob_EPSDK, Mintegral_EPSDK, Tencent_EPSDK, _7723_EPSDK,
    _7723_AD = 2018, _4399_AD, TapTap_EPSDK, MoMoYu_EPSDK, HaoYouKuaiBao_EPSDK, YingYongHui_EPSDK, KuKuPao_EPSDK, Host_2025,
    _233_EPSDK = 2026, HuaWeiYingYong, TapTap_AD, Host_2029, BaiZeHuDong, MiGu_EPSDK = 2034, Host_2035, Honor_Sea = 2037,
    BiliBili = 2038,
    // The publisher gives both the same number.
    MoMoYu_Unite = BiliBili,
}
