// Nothing in the game calls these yet.
using static SQLitePCL.raw;

namespace Varnel.Database;

public abstract partial class DatabaseJob
{
    protected float readFloat() => (float)readDouble();
    protected void bindFloat(float value) => bindDouble(value);
}
