// dotnet run --project bench -c Release [-- NAME ...]
return Bench.Measurements.Run(args);
