/*
 * Moves the living particles on and brings new ones in. Advance cuts a time into steps and runs
 * Move before Emit in each, so that new particles are not aged by the step that made them. The
 * living ones are the first count entries of particles: Move closes the gaps and Add appends. Emit
 * follows the emission with time and keeps the fraction of a particle still due in owed; Begin
 * resets both.
 */
namespace Engine;

public sealed partial class ParticleSystem
{
    private const float LongestStep = 0.05f;
    /// <summary>A time that has passed no burst yet, not even one at 0.</summary>
    private const float BeforeStart = -1e-6f;

    private Particle[] particles = [];
    private int count;
    private bool emitting;
    private float time = BeforeStart;
    private float owed;

    /// <summary>So many live together when one emission follows the other. Room for them is made once.</summary>
    private int MostAtOnce
    {
        // Rate 10 and a longest life of 2 give 21; a looping burst of 5 with Duration 1 adds 5 *
        // 2. This is only the first size of the array, as Add grows it beyond 1000 when needed.
        get
        {
            float most = Rate * Life.Y + 1;
            foreach (ParticleBurst burst in Bursts) most += burst.Count * (Loop ? MathF.Ceiling(Life.Y / Duration) : 1);
            return (int)Math.Clamp(most, 1, 1000);
        }
    }

    private void Begin()
    {
        time = BeforeStart;
        owed = 0;
    }

    /// <summary>Long times go in steps, so that the picture does not depend on them.</summary>
    private void Advance(float seconds)
    {
        // 0.12 seconds become 3 steps of 0.04. Even a time of 0 makes one step, which lets out a
        // burst at 0.
        int steps = Math.Max(1, (int)MathF.Ceiling(seconds / LongestStep));
        for (int i = 0; i < steps; i++)
        {
            Move(seconds / steps);
            Emit(seconds / steps);
        }
    }

    private void Move(float dt)
    {
        Vector3 fall = new(0, -Gravity * dt, 0);
        // Gravity points down in the world, so for particles in the node's space it is turned back
        // by the node's rotation.
        if (!InWorld && Gravity != 0) fall = Vector3.Transform(fall, Quaternion.Inverse(Node.Rotation));
        // Dividing keeps the factor above 0 however strong the drag, where 1 - Drag * dt could
        // turn the velocity round.
        float kept = 1 / (1 + Drag * dt);
        int alive = 0;
        for (int i = 0; i < count; i++)
        {
            ref Particle p = ref particles[i];
            p.Age += dt;
            if (p.Age >= p.Life) continue;
            p.Velocity = (p.Velocity + fall) * kept;
            p.Position += p.Velocity * dt;
            p.Angle += p.Spin * dt;
            particles[alive++] = p;
        }
        count = alive;
    }

    private void Emit(float dt)
    {
        // Each pass goes at most to the end of the emission; a loop spends the rest of dt in the
        // next one. At 0.98 of 1 second, a step of 0.05 gives 0.02 to this one and 0.03 to the
        // next.
        while (emitting)
        {
            float part = Math.Min(dt, Duration - Math.Max(time, 0)), until = Math.Max(time, 0) + part;
            // The start is left out and the end counts, so a burst on the border of two steps
            // comes once.
            foreach (ParticleBurst burst in Bursts)
                if (burst.Time > time && burst.Time <= until) Add(burst.Count);
            owed += Rate * part;
            int whole = (int)(owed + 1e-3f);    // sums of frame times end a little short
            Add(whole);
            owed -= whole;
            time = until;
            dt -= part;
            if (time < Duration) return;
            // With no Duration, part is 0 and dt would never run out, so looping must stop here.
            if (!Loop || Duration <= 0) emitting = false;
            else time = BeforeStart;
        }
    }

    private void Add(int number)
    {
        if (number <= 0) return;
        // Resizing replaces the array, so it comes before any ref into it is taken.
        if (count + number > particles.Length) Array.Resize(ref particles, Math.Max(count + number, Math.Max(MostAtOnce, particles.Length * 2)));
        Matrix4x4 toWorld = Node.ToWorld;
        float scale = InWorld ? MathF.Abs(Node.WorldScale.X) : 1;
        for (; number > 0; number--)
        {
            ref Particle p = ref particles[count++];
            Place(out p.Position, out Vector3 way);
            p.Velocity = way * Between(Speed);
            if (InWorld)
            {
                p.Position = Vector3.Transform(p.Position, toWorld);
                p.Velocity = Vector3.TransformNormal(p.Velocity, toWorld);
            }
            p.Age = 0;
            p.Life = Between(Life);
            p.Size = Between(Size) * scale;
            p.Angle = Between(Angle);
            p.Spin = Between(Spin);
            p.Axis = Mesh == null ? default : Away(Rng.Shared.InUnitSphere);
            p.Color = Colors.Length == 0 ? Color.White : Colors[Rng.Shared.Range(0, Colors.Length)];
            p.Row = Rng.Shared.Range(0, Rows);
        }
    }

    private void Place(out Vector3 position, out Vector3 way)
    {
        Rng random = Rng.Shared;
        float radius = ShapeSize.X;
        (float sin, float cos) = MathF.SinCos(random.Range(0, MathF.Tau));
        switch (Shape)
        {
            case ParticleShape.Sphere:
                position = random.InUnitSphere * radius;
                way = Away(position);
                break;
            case ParticleShape.Ring:
                way = new Vector3(cos, 0, sin);
                position = way * radius;
                break;
            case ParticleShape.Box:
                position = new Vector3(random.Value - 0.5f, random.Value - 0.5f, random.Value - 0.5f) * ShapeSize;
                way = Vector3.UnitY;
                break;
            case ParticleShape.Cone:
                // The root spreads particles evenly over the disc, and the same number sets the
                // lean: 0.25 gives half the radius and half of Spread.
                float out1 = MathF.Sqrt(random.Value);
                position = new Vector3(cos, 0, sin) * (out1 * radius);
                (float lean, float rise) = MathF.SinCos(out1 * Spread * MathX.DegToRad);
                way = new Vector3(cos * lean, rise, sin * lean);
                break;
            default:
                position = default;
                way = Away(random.InUnitSphere);
                break;
        }
    }

    /// <summary>
    /// A vector of almost no length cannot be normalized, so up takes its place.
    /// </summary>
    private static Vector3 Away(Vector3 v) => v.LengthSquared() > 1e-8f ? Vector3.Normalize(v) : Vector3.UnitY;
    private static float Between(Vector2 ends) => ends.X == ends.Y ? ends.X : Rng.Shared.Range(ends.X, ends.Y);
}
