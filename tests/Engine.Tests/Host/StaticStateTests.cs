/*
 * Checks that a new TestHost for an assembly puts the static fields of its classes back to their
 * first values. Each round of the loop checks them and then spoils them for the next.
 */
namespace Engine.Tests.Host;

public sealed class StaticStateTests
{
    private class Single<T> where T : new()
    {
        /// <summary>
        /// The field belongs to the closed type Single&lt;Shop&gt;, so it has to be reached through
        /// the base class of Shop.
        /// </summary>
        private static T? instance;
        public static T Instance => instance ??= new T();
    }

    private sealed class Shop : Single<Shop>
    {
        public static readonly Shop First = new();
        public static readonly Lazy<List<int>> Prices = new(() => []);
        public static readonly Dictionary<string, List<int>> Stock = new() { ["hat"] = [1, 2] };
        public static readonly (string Name, int[] Numbers)[] Table = [("a", [1])];
        public static string Sign = "open";
        public static event Action? Sold;

        public int Coins = 3;

        public static bool HasListener => Sold is not null;
    }

    [Fact]
    public void A_second_host_meets_static_fields_as_a_new_process_would()
    {
        for (int run = 0; run < 2; run++)
        {
            using TestHost host = new(null, typeof(Shop).Assembly);
            Assert.Equal((3, 3, "open", false), (Shop.First.Coins, Shop.Instance.Coins, Shop.Sign, Shop.HasListener));
            Assert.Empty(Shop.Prices.Value);
            Assert.Equal([1, 2], Shop.Stock["hat"]);
            Assert.Single(Shop.Stock);
            Assert.Equal(1, Shop.Table[0].Numbers[0]);

            // Sign and Sold get new values, while the rest is changed inside objects that the
            // fields go on holding, so putting back the references alone would not do.
            Shop.First.Coins = Shop.Instance.Coins = 9;
            Shop.Prices.Value.Add(1);
            Shop.Stock["hat"].Clear();
            Shop.Stock["coat"] = [];
            Shop.Table[0].Numbers[0] = 5;
            Shop.Sign = "closed";
            Shop.Sold += () => { };
        }
    }
}
