using SaveSoak;

// dotnet run --project bench/SaveSoak -c Release [-- ROUNDS [SEED]]
if (args is ["save", string folder]) Saver.Run(folder);
int rounds = args.Length > 0 ? int.Parse(args[0], CultureInfo.InvariantCulture) : 200;
int seed = args.Length > 1 ? int.Parse(args[1], CultureInfo.InvariantCulture) : Environment.TickCount;
return new Soak(seed).Run(rounds);
